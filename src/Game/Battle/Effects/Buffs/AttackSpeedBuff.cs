using Brakkel.Battle.Characters;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Effects;

/// <summary>Increases the attack speed until the room is cleared, even if the buff expires and its visual effect disappears earlier.</summary>
public sealed class AttackSpeedBuff : IBuffSimpleStack
{
    int percentage;
    string? applyBuffVfxType;
    string? activeBuffVfxType;
    bool hasLifeTime;
    float lifeTime;
    IDisposable? lifeTimeDisposableTimer;

    public string BuffId => nameof(AttackSpeedBuff);
    public bool IsBuffExpired { get; set; }
    public int Percentage { get => percentage; set => percentage = value; }

    public void SetParameters(int percentage) => this.percentage = percentage;

    public IBuff Copy() => new AttackSpeedBuff
    {
        percentage = percentage,
        applyBuffVfxType = applyBuffVfxType,
        activeBuffVfxType = activeBuffVfxType,
        hasLifeTime = hasLifeTime,
        lifeTime = lifeTime,
    };

    public void ApplyBuff(ICharacterManager? buffSender, ICharacterManager manager, Transform root, bool isReapply, int appliedBuffsCount)
    {
        if (applyBuffVfxType is null)
            Log.Error("[AttackSpeedBuff] not set applyBuffVfxType");
        if (!isReapply)
            manager.ShowActiveEffect(applyBuffVfxType, root);
        manager.AttackController.IncrementSpeedPercentage(percentage);
        manager.ShowActiveEffect(activeBuffVfxType, root);
        if (hasLifeTime)
            lifeTimeDisposableTimer = Streams.Timer(lifeTime).Subscribe(_ =>
            {
                IsBuffExpired = true;
                Disable(manager);
            }).AddTo(manager.Root);
    }

    public void Disable(ICharacterManager manager)
    {
        lifeTimeDisposableTimer?.Dispose();
        manager.StopActiveEffect(activeBuffVfxType!);
        manager.StopActiveEffect(applyBuffVfxType!);
    }

    public void CustomUpdate(ICharacterManager characterManager, float time) { }
    public void Reset(ICharacterManager manager) { }
    public void DieCharacter(ICharacterManager manager) { }
}
