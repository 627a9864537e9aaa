using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Battle.Effects;

/// <summary>Gives the hits of heroes a chance to slow down the enemy.</summary>
public sealed class IceWizardSquadBuffHandler : ISquadBuffHandler
{
    IceWizardSquadBuff? iceWizardSquadBuff;

    public IceWizardSquadBuffHandler() => ServicesHub.Instance.EventsService.CharacterEvents.CharacterDamaged.Subscribe(OnEnemyDamaged);

    void OnEnemyDamaged(CharacterDamagedInfo hit)
    {
        if (iceWizardSquadBuff is null || hit.Target is not { IsHero: false, StatsHandler.IsDead: false } target)
            return;
        if (Luck.Range(0, 100) < iceWizardSquadBuff.PercentageToApplyBuff && hit.Sender is HeroManager hero)
            target.BuffsHandler.AddBuff(hero, iceWizardSquadBuff.IceFreezeBuff, isReapply: false, 0);
    }

    public void ApplyBuff(SquadBuffBase entry) => iceWizardSquadBuff = (IceWizardSquadBuff)entry;
    public void Reset() => iceWizardSquadBuff = null;
}
