using Brakkel.Battle.Characters;
using Brakkel.Composition;
using R3;

namespace Brakkel.Battle.Effects;

/// <summary>Increases the attack speed of all heroes by a percentage of the speed with which they joined the squad.</summary>
public sealed class ShamanSquadBuffHandler : PermanentSquadBuff, ISquadBuffHandler
{
    readonly IHeroesGroupService heroesGroupService = ServicesHub.Instance.HeroesGroupService;
    ShamanSquadBuff? shamanSquadBuff;

    public ShamanSquadBuffHandler() => eventsService.CharacterEvents.OnSpawnHero.Subscribe(OnHeroSpawned);

    public void ApplyBuff(SquadBuffBase entry)
    {
        var previous = shamanSquadBuff;
        shamanSquadBuff = (ShamanSquadBuff)entry;
        foreach (var hero in heroesGroupService.Heroes)
            ApplyBuffToCharacter(hero, previous);
    }

    void OnHeroSpawned(ICharacterManager hero)
    {
        baseStats[hero] = hero.StatsHandler.AttackSpeed;
        if (shamanSquadBuff is not null)
            ApplyBuffToCharacter(hero, null);
    }

    void ApplyBuffToCharacter(ICharacterManager hero, ShamanSquadBuff? previous)
    {
        float part = GetBaseStat(hero, hero.StatsHandler.AttackSpeed) * 0.01f;
        float had = IsAnyBuffApplied(hero, previous) ? part * previous!.IncreaseAttackSpeedSquadPercent : 0;
        buffAppliedToCharacters.Add(hero);
        hero.StatsHandler.ChangeCurrentStats(new() { atkSpeed = part * shamanSquadBuff!.IncreaseAttackSpeedSquadPercent - had }, areAdditive: true);
    }

    public void Reset()
    {
        shamanSquadBuff = null;
        Clear();
    }
}
