using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// <summary>Increases a hero's movement speed until the next room.</summary>
public sealed class MoveSpeedBuff : IBuffSimpleStack
{
    int percentage;
    string? applyBuffVfxType;
    string? activeBuffVfxType;

    public string BuffId => nameof(MoveSpeedBuff);
    public bool IsBuffExpired { get; set; }
    public int Percentage => percentage;

    public void SetParameters(int percentage) => this.percentage = percentage;

    public IBuff Copy() => new MoveSpeedBuff { percentage = percentage, applyBuffVfxType = applyBuffVfxType, activeBuffVfxType = activeBuffVfxType };

    public void ApplyBuff(ICharacterManager? buffSender, ICharacterManager manager, Transform root, bool isReapply, int appliedBuffsCount)
    {
        if (!manager.IsHero)
        {
            Log.Warning($"[MoveSpeedBuff] {manager} is no hero and cannot run faster");
            IsBuffExpired = true;
            return;
        }
        if (applyBuffVfxType is null)
            Log.Error("[MoveSpeedBuff] not set applyBuffVfxType");
        else if (!isReapply)
            ServicesHub.Instance.VfxService.PlayVFX(applyBuffVfxType, root, root.Position, checkAll: true);
        manager.ShowActiveEffect(activeBuffVfxType, root);
        manager.MovementController.IncrementSpeedPercentage(percentage);
    }

    public void Disable(ICharacterManager manager) => manager.StopActiveEffect(activeBuffVfxType!);

    public void CustomUpdate(ICharacterManager characterManager, float time) { }
    public void Reset(ICharacterManager manager) { }
    public void DieCharacter(ICharacterManager manager) { }
}
