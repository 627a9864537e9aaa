using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Composition;
using R3;

namespace Brakkel.Battle.Effects;

/// <summary>Gives every hero a chance to attack faster, which is drawn at each attack.</summary>
public sealed class ArcherSquadBuffHandler : PermanentSquadBuff, ISquadBuffHandler
{
    readonly IHeroesGroupService heroesGroupService = ServicesHub.Instance.HeroesGroupService;
    ArcherSquadBuff? archerSquadBuff;

    public ArcherSquadBuffHandler() => eventsService.CharacterEvents.OnSpawnHero.Subscribe(OnHeroSpawned);

    public void ApplyBuff(SquadBuffBase entry)
    {
        archerSquadBuff = (ArcherSquadBuff)entry;
        foreach (var hero in heroesGroupService.Heroes)
            ApplyBuff(hero, archerSquadBuff);
    }

    void OnHeroSpawned(ICharacterManager hero)
    {
        if (archerSquadBuff is not null)
            ApplyBuff(hero, archerSquadBuff);
    }

    static void ApplyBuff(ICharacterManager hero, ArcherSquadBuff buff)
    {
        if (hero.AttackController is AttackControllerBase attack)
            attack.SetSpeedSquadBuff(new(buff.ProbabilityPercentage, buff.SpeedMultiplier, buff.DoubleAttackVfx));
    }

    public void Reset()
    {
        archerSquadBuff = null;
        Clear();
    }
}
