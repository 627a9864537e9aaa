using System.Numerics;
using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Brakkel.Engine;

/// A shape that others can touch. Alone it stands still wherever its object is put; with a <see cref="RigidBody"/>
/// on its object or above, it is a part of that body. Everything about it may change while it touches others.
public abstract class Collider : Component, IDynamicTreeProxy
{
    Vector3 center;
    bool isTrigger;

    /// Relative to the object.
    public Vector3 Center
    {
        get => center;
        set => Set(ref center, value);
    }

    /// A trigger stops nobody; it only reports who is inside.
    public bool IsTrigger
    {
        get => isTrigger;
        set => Set(ref isTrigger, value);
    }

    /// The body that it is a part of, if any.
    public RigidBody? Body
    {
        get
        {
            Space.Settle();
            return Carrier;
        }
    }

    /// The point of it that is nearest to another; that point itself when it lies inside.
    public Vector3 Nearest(Vector3 point)
    {
        Space.Settle();
        return Place.Nearest(point);
    }

    /// In order of creation: reports and queries follow it.
    internal int Number;
    internal Volume Place;
    internal RigidBody? Carrier;
    internal SolidShape? Solid;
    /// Stirred: to be worked out anew. Fresh: not looked at by the reports yet. Changed: more than its place is new.
    internal bool IsStirred, IsFresh, HasChanged = true;
    internal int KnownLayer, KnownEars;
    internal Vector3 KnownScale;

    private protected abstract Volume Measure(Vector3 center, Quaternion rotation, Vector3 scale);

    private protected void Set<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value))
            return;
        field = value;
        HasChanged = true;
        Stir();
    }

    protected internal override void WhenCreated() => Number = Space.NextNumber();

    protected internal override void WhenEnabled()
    {
        HasChanged = true;
        Transform.PlaceChanged += Follow;
        Space.Enter(this);
        Stir();
    }

    protected internal override void WhenDisabled()
    {
        Transform.PlaceChanged -= Follow;
        Space.Leave(this);
    }

    /// What is only shown between two steps is still where the last one left it.
    void Follow()
    {
        if (Simulation.IsShowing)
            Simulation.Shown.Add(this);
        else
            Stir();
    }

    /// Something about it has changed; before anyone asks or steps, it is worked out anew.
    internal void Stir()
    {
        if (IsStirred || !WasEnabled)
            return;
        IsStirred = true;
        Space.Stirred.Add(this);
    }

    /// True when it has left the box by which the tree finds it.
    internal bool Settle()
    {
        Place = Measure(Transform.TransformPoint(center), Transform.Rotation, Transform.WorldScale);
        if (Carrier is not { Inner: not null } || Carrier.Transform != Transform)
            Carrier = RigidBody.Above(Transform);
        var reach = Place.Reach;
        (Min, Max) = (Place.Center - reach, Place.Center + reach);
        if (!HasChanged && Vector3.Max(Min, boxMin) == Min && Vector3.Min(Max, boxMax) == Max)
            return false;
        (boxMin, boxMax) = (Min - new Vector3(Leeway), Max + new Vector3(Leeway));
        return true;
    }

    /// The upright box around it.
    internal Vector3 Min, Max;
    /// The same with some leeway, so that small moves do not change the tree.
    const float Leeway = 0.1f;
    Vector3 boxMin, boxMax;

    internal bool Hears => SceneObject.Ears > 0 || (Carrier is not null && Carrier.SceneObject.Ears > 0);

    JBoundingBox IDynamicTreeProxy.WorldBoundingBox => new(boxMin.ToJitter(), boxMax.ToJitter());
    JVector IDynamicTreeProxy.Velocity => default;
    int IDynamicTreeProxy.NodePtr { get; set; }
    int Jitter2.DataStructures.IPartitionedSetIndex.SetIndex { get; set; } = -1;
}
