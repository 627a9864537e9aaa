using System.Numerics;

namespace Brakkel.Engine;

/// Paints the way that its object has just come.
public sealed class Trail : Streak
{
    const int Most = 48;
    /// Steps shorter than this are not worth a point of their own.
    const float Near = 0.04f;

    /// The newest first; one place more for where the object is now.
    readonly Vector3[] places = new Vector3[Most + 1];
    readonly double[] times = new double[Most + 1];
    int count;

    /// Forgets the way so far.
    public void Clear() => count = 0;

    /// Whatever it was in before, an object from a pool begins a new way.
    protected internal override void WhenEnabled() => Clear();

    protected internal override void WhenLateUpdated()
    {
        var here = Transform.Position;
        // The newest place is written over until the next is far enough away.
        if (count < 2 || Vector3.DistanceSquared(places[1], here) > Near * Near)
        {
            count = Math.Min(count + 1, places.Length);
            Array.Copy(places, 0, places, 1, count - 1);
            Array.Copy(times, 0, times, 1, count - 1);
        }
        (places[0], times[0]) = (here, Clock.Time);
        float life = Stroke.Length > 0 && EffectBook.FindStroke(Stroke) is { } stroke ? stroke.Life : 0;
        while (count > 0 && Clock.Time - times[count - 1] > life)
            count--;
    }

    internal override ReadOnlySpan<Vector3> Way => places.AsSpan(0, count);
}
