using System.Numerics;

namespace Brakkel.Engine;

/// What lines, trails and strips have in common: a way through the world, and how it is painted.
public abstract class Streak : Component, IVisible
{
    [Bound(Optional = true)] string stroke = "";
    [Bound(Optional = true)] float width = 1;

    /// The name of its file in `Strokes/`.
    public string Stroke
    {
        get => stroke;
        set => stroke = value;
    }

    /// Times the width of the stroke.
    public float Width
    {
        get => width;
        set => width = value;
    }

    /// They dye it, from one end to the other.
    public Color StartColor { get; set; } = Color.White;
    public Color EndColor { get; set; } = Color.White;

    /// In place of the two colours.
    public Gradient? Gradient { get; set; }

    internal Color ColorAt(float share) => Gradient is { } gradient ? gradient.Evaluate(share) : Color.Lerp(StartColor, EndColor, share);

    /// The points that it goes through; fewer than two draw nothing.
    internal abstract ReadOnlySpan<Vector3> Way { get; }

    public void Gather(WorldPicture picture) => picture.Effects.Add(this);
}
