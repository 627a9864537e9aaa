namespace Brakkel.Engine;

/// Lets an element rise into its place, in real time. Only its picture moves: layouts and fingers find it where it will be.
public sealed class Arrival : Component
{
    const float Below = 24, Duration = 0.2f;

    /// By <see cref="Clock.RealTime"/>; before it, nothing is to be seen. At first it is long past.
    public double StartsAt { get; set; } = double.NegativeInfinity;

    internal float Share => Ease.OutQuad.At((float)(Clock.RealTime - StartsAt) / Duration);

    /// Layout units that are still to go.
    internal float Depth => Below * (1 - Share);
}
