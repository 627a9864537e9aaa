using Brakkel.Battle.Characters;
using Brakkel.Composition;
using R3;

namespace Brakkel.Battle.Effects;

/// <summary>Reduces the damage of every hit on a hero.</summary>
public sealed class HammerSquadBuffHandler : PermanentSquadBuff, ISquadBuffHandler
{
    readonly IHeroesGroupService heroesGroupService = ServicesHub.Instance.HeroesGroupService;
    HammerSquadBuff? hammerSquadBuff;

    public HammerSquadBuffHandler() => eventsService.CharacterEvents.OnSpawnHero.Subscribe(OnHeroSpawned);

    public void ApplyBuff(SquadBuffBase entry)
    {
        hammerSquadBuff = (HammerSquadBuff)entry;
        foreach (var hero in heroesGroupService.Heroes)
            OnHeroSpawned(hero);
    }

    void OnHeroSpawned(ICharacterManager hero)
    {
        if (hammerSquadBuff is not null)
            hero.StatsHandler.ResetDamageFilter(new ReducerDamageFilter(hammerSquadBuff.PercentReductionsInputAttack));
    }

    public void Reset()
    {
        hammerSquadBuff = null;
        Clear();
    }
}
