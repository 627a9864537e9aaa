using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Battle.Effects;

/// <summary>Gives every hit on an enemy a chance to set it on fire. Hits by fire are excluded.</summary>
public sealed class BomberSquadBuffHandler : ISquadBuffHandler
{
    BomberSquadBuff? bomberSquadBuff;

    public BomberSquadBuffHandler() => ServicesHub.Instance.EventsService.CharacterEvents.CharacterDamaged.Subscribe(OnEnemyDamaged);

    void OnEnemyDamaged(CharacterDamagedInfo hit)
    {
        if (bomberSquadBuff is null || hit.Target is not { IsHero: false } target || Luck.Range(0, 100) >= bomberSquadBuff.PercentToFire)
            return;
        if (hit.DamageType != DamageType.Fire && !target.IsGone())
            target.BuffsHandler.AddBuff(hit.Sender as ICharacterManager, bomberSquadBuff.DamageOverTimeBuff, isReapply: false, 0);
    }

    public void ApplyBuff(SquadBuffBase entry) => bomberSquadBuff = (BomberSquadBuff)entry;
    public void Reset() => bomberSquadBuff = null;
}
