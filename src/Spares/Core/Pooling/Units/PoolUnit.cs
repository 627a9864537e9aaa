using Brakkel.Engine;

namespace Modules.General.Pool;

/// <summary>A pooled scene object, component or plain object.</summary>
public sealed class PoolUnit
{
    internal readonly object target;
    readonly UnitGroup parentList;

    internal PoolUnit(object target, UnitGroup parentList) => (this.target, this.parentList) = (target, parentList);

    public PoolUnitStateType State { get; internal set; } = PoolUnitStateType.Idle;

    /// <summary>Returns the object to its group. Does nothing when it is already there.</summary>
    public void Restore() => parentList.RestoreUnit(this);

    internal SceneObject? SceneObject => target switch
    {
        SceneObject whole when whole.Exists() => whole,
        Component part when part.Exists() => part.SceneObject,
        _ => null,
    };
}
