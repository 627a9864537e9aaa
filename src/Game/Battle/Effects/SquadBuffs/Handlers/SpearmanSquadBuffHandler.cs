using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Effects;

/// <summary>Increases the attack of all heroes by a percentage of the attack with which they joined the squad.</summary>
public sealed class SpearmanSquadBuffHandler : PermanentSquadBuff, ISquadBuffHandler
{
    readonly IHeroesGroupService heroesGroupService = ServicesHub.Instance.HeroesGroupService;
    SpearmanSquadBuff? spearmanSquadBuff;

    public SpearmanSquadBuffHandler() => eventsService.CharacterEvents.OnSpawnHero.Subscribe(OnHeroSpawned);

    public void ApplyBuff(SquadBuffBase entry)
    {
        var previous = spearmanSquadBuff;
        spearmanSquadBuff = (SpearmanSquadBuff)entry;
        foreach (var hero in heroesGroupService.Heroes)
            ApplyBuffToCharacter(hero, previous);
    }

    void OnHeroSpawned(ICharacterManager hero)
    {
        baseStats[hero] = hero.StatsHandler.AttackDamage;
        if (spearmanSquadBuff is not null)
            ApplyBuffToCharacter(hero, null);
    }

    void ApplyBuffToCharacter(ICharacterManager hero, SpearmanSquadBuff? previous)
    {
        float part = GetBaseStat(hero, hero.StatsHandler.AttackDamage) * 0.01f;
        float had = IsAnyBuffApplied(hero, previous) ? part * previous!.IncreaseAttackPowerPercentage : 0;
        buffAppliedToCharacters.Add(hero);
        hero.StatsHandler.ChangeCurrentStats(new() { atk = Numbers.Round(part * spearmanSquadBuff!.IncreaseAttackPowerPercentage - had) }, areAdditive: true);
    }

    public void Reset()
    {
        spearmanSquadBuff = null;
        Clear();
    }
}
