using Brakkel.Tools.DevMenu;

namespace Brakkel.Battle.Combat;

/// Decides when a full mana bar starts an ultimate. Its owner tells it how full the bar is.
public abstract class UltimateUseHandler
{
    public Action? OnUse, OnDiscard;
    /// From 0 to 1.
    protected float progress;

    public virtual UltimateActivationType Type => UltimateActivationType.None;

    protected bool IsFull => progress >= 1;

    public virtual void UpdateProgress(float progress)
    {
        CustomDebug.Log("Progress");
        this.progress = progress;
    }

    public virtual void Deinitialize() { }
}
