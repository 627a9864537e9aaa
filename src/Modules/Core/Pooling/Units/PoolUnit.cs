using Brakkel.Engine;

namespace Modules.General.Pool;

/// One pooled thing: a scene object, a component or a plain object.
public sealed class PoolUnit
{
    internal readonly object target;
    readonly UnitGroup parentList;

    internal PoolUnit(object target, UnitGroup parentList) => (this.target, this.parentList) = (target, parentList);

    public PoolUnitStateType State { get; internal set; } = PoolUnitStateType.Idle;

    /// Returns it to its group; a second time, nothing happens.
    public void Restore() => parentList.RestoreUnit(this);

    internal SceneObject? SceneObject => target switch
    {
        SceneObject whole when whole.Exists() => whole,
        Component part when part.Exists() => part.SceneObject,
        _ => null,
    };
}
