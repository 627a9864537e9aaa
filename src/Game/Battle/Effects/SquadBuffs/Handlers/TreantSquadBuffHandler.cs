using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Battle.Effects;

/// <summary>Gives each death of an enemy a chance to create a zone near the squad. When a hero touches it, all heroes attack faster.</summary>
public sealed class TreantSquadBuffHandler : ISquadBuffHandler
{
    readonly IEventsService eventsService = ServicesHub.Instance.EventsService;
    readonly IHeroesGroupService heroesGroupService = ServicesHub.Instance.HeroesGroupService;
    TreantSquadBuff? treantSquadBuff;

    public TreantSquadBuffHandler()
    {
        eventsService.CharacterEvents.CharacterDied.Subscribe(OnCharacterDied);
        eventsService.SquadBuffEvents.OnApplyZoneBuff.Subscribe(_ => OnZoneBuffApplied());
    }

    void OnCharacterDied(ICharacterManager character)
    {
        if (treantSquadBuff is not { BuffAttackSpeedZone: { } template } buff || character.IsHero || Luck.Range(0, 100) >= buff.ProbabilityApplyEffect
            || ServicesHub.Instance.LevelService.ActiveLevelController is not { } level)
            return;
        var zone = Scenery.Instantiate(template, level.LevelChildContainer);
        zone.Initialize(character, buff.LifeTime);
        zone.Transform.Position = GetRandomZonePosition(buff);
    }

    Vector3 GetRandomZonePosition(TreantSquadBuff buff)
    {
        bool isRight = Luck.Value > 0.5f, isAhead = Luck.Value > 0.5f;
        float x = Luck.Range(buff.MinZoneSpawnDistance, buff.MaxZoneSpawnDistance), z = Luck.Range(buff.MinZoneSpawnDistance, buff.MaxZoneSpawnDistance);
        return NavMeshHelper.GetPointOnNavMesh(heroesGroupService.AveragePosition + new Vector3(isRight ? x : -x, 0, isAhead ? z : -z));
    }

    void OnZoneBuffApplied()
    {
        if (treantSquadBuff?.Buff?.Copy() is not { } buff)
            return;
        if (buff is AttackSpeedBuff speed)
            speed.Percentage = treantSquadBuff.IncreaseAttackSpeedPercentage;
        foreach (var hero in heroesGroupService.Heroes)
            if (hero.Root.Exists() && !hero.StatsHandler.IsDead)
                hero.BuffsHandler.AddBuff(hero, buff, isReapply: false, 0);
    }

    public void ApplyBuff(SquadBuffBase entry) => treantSquadBuff = (TreantSquadBuff)entry;

    /// <summary>Ends the buff. Zones that already exist stay for a while, but have no effect.</summary>
    public void Reset() => treantSquadBuff = null;
}
