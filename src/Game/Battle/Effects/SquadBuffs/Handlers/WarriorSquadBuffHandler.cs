using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Effects;

/// <summary>Heals all heroes when a room is cleared.</summary>
public sealed class WarriorSquadBuffHandler : ISquadBuffHandler
{
    /// <summary>The seconds until the health bars are hidden again, in real time.</summary>
    const float DelayShowHealthBar = 3;

    readonly IHeroesGroupService heroesGroupService = ServicesHub.Instance.HeroesGroupService;
    readonly IVfxService vfxService = ServicesHub.Instance.VfxService;
    WarriorSquadBuff? warriorSquadBuff;

    public WarriorSquadBuffHandler() => ServicesHub.Instance.EventsService.LevelEvents.RoomFinished.Subscribe(_ => OnRoomFinished());

    void OnRoomFinished()
    {
        if (warriorSquadBuff is null)
            return;
        heroesGroupService.ShowHealthBar(true);
        foreach (var hero in heroesGroupService.Heroes)
        {
            vfxService.PlayVFX(warriorSquadBuff.HeroVfx, hero.SkinHandler.EffectsRoot, checkAll: true);
            int heal = (int)(hero.StatsHandler.MaxHealth * 0.01 * warriorSquadBuff.PercentGroupHeal);
            hero.StatsHandler.ChangeHealth(heal, isCritical: false, restore: false, DamageType.None, IsImpale: false);
        }
        Tweens.After(DelayShowHealthBar, () => heroesGroupService.ShowHealthBar(false), realTime: true);
    }

    public void ApplyBuff(SquadBuffBase entry) => warriorSquadBuff = (WarriorSquadBuff)entry;
    public void Reset() => warriorSquadBuff = null;
}
