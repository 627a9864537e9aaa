using System.Numerics;

namespace Brakkel.Engine;

/// <summary>Changes a value of an object from its current state to a new one. The value consists of up to four numbers.</summary>
public sealed class ValueTween<T> : ShareTween where T : class
{
    readonly T target;
    readonly Func<T, Vector4> get;
    readonly Action<T, Vector4> set;
    Vector4 from, to;
    bool hasFrom, isRelative;

    internal ValueTween(T target, Func<T, Vector4> get, Action<T, Vector4> set, Vector4 to, double seconds) : base(seconds)
    {
        (Target, this.target, this.get, this.set, this.to) = (target, target, get, set, to);
    }

    /// <summary>Makes the tween start from the given value, which is applied at once.</summary>
    public ValueTween<T> From(Vector4 value)
    {
        (from, hasFrom) = (value, true);
        set(target, value);
        return this;
    }

    public ValueTween<T> From(Vector3 value) => From(new Vector4(value, 0));
    public ValueTween<T> From(Vector2 value) => From(new Vector4(value, 0, 0));
    public ValueTween<T> From(Color value) => From(new Vector4(value.R, value.G, value.B, value.A));
    /// <summary>Makes the tween start from a value that consists of the same number several times.</summary>
    public ValueTween<T> From(float value) => From(new Vector4(value));

    /// <summary>Makes the target value relative to the starting value.</summary>
    public ValueTween<T> Relative()
    {
        isRelative = true;
        return this;
    }

    private protected override void Begin()
    {
        if (!hasFrom)
            (from, hasFrom) = (get(target), true);
        if (isRelative)
            (to, isRelative) = (from + to, false);
    }

    private protected override void Show(float share) => set(target, from + (to - from) * share);
}
