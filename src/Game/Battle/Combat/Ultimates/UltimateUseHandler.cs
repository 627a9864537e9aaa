using Brakkel.Tools.DevMenu;

namespace Brakkel.Battle.Combat;

/// <summary>Decides when an ultimate is used once the mana bar is full. The owner of the handler reports how full the bar is.</summary>
public abstract class UltimateUseHandler
{
    public Action? OnUse, OnDiscard;
    /// <summary>How full the mana bar is, from 0 to 1.</summary>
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
