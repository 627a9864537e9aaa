using Brakkel.Tools.DevMenu;

namespace Brakkel.Battle.Combat;

/// <summary>Uses the ultimate as soon as the mana bar is full.</summary>
public sealed class UltimateUseAutoInstant : UltimateUseHandler
{
    public override UltimateActivationType Type => UltimateActivationType.AutoInstant;

    public override void UpdateProgress(float progress)
    {
        base.UpdateProgress(progress);
        if (!IsFull)
            return;
        CustomDebug.Log("Pro2");
        OnUse?.Invoke();
    }
}
