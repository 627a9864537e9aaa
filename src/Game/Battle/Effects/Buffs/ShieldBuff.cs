using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// <summary>Reduces the damage of attacks that are aimed at the character while it stands in the zone that grants this buff.</summary>
public sealed class ShieldBuff : IBuff
{
    int percentage;
    string? activeBuffVfxType;
    string? applyBuffVfxType;

    public string BuffId => nameof(ShieldBuff);
    public bool IsBuffExpired { get; set; }
    public int Percentage => percentage;
    Stats ReductionStats => new() { damageReduction = percentage * 0.01f };

    public void SetParameters(int percentage) => this.percentage = percentage;

    public IBuff Copy() => new ShieldBuff { percentage = percentage, activeBuffVfxType = activeBuffVfxType, applyBuffVfxType = applyBuffVfxType };

    public void ApplyBuff(ICharacterManager? buffSender, ICharacterManager manager, Transform root, bool isReapply, int appliedBuffsCount)
    {
        if (applyBuffVfxType is null)
            Log.Error("[ShieldBuff] not set applyBuffVfxType");
        else if (!isReapply)
            ServicesHub.Instance.VfxService.PlayVFX(applyBuffVfxType, root, root.Position, checkAll: true);
        manager.ShowActiveEffect(activeBuffVfxType, root);
        manager.SkinHandler.SetShield(1);
        manager.StatsHandler.AddNewStatsSource(ReductionStats, areAdditive: true, BuffId);
    }

    public void Disable(ICharacterManager manager)
    {
        manager.StopActiveEffect(applyBuffVfxType!);
        manager.StopActiveEffect(activeBuffVfxType!);
        manager.StatsHandler.RemoveStatsBySource(BuffId, shouldRemoveCompletely: true);
        manager.SkinHandler.SetShield(0);
    }

    public void CustomUpdate(ICharacterManager characterManager, float time) { }
    public void Reset(ICharacterManager manager) { }
    public void DieCharacter(ICharacterManager manager) { }
}
