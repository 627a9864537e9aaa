using System.Numerics;

namespace Brakkel.Engine;

/// <summary>The base class of lines, trails and strips: a path through the world, and how it is drawn.</summary>
public abstract class Streak : Component, IVisible
{
    [Bound(Optional = true)] string stroke = "";
    [Bound(Optional = true)] float width = 1;

    /// <summary>The name of the stroke's file in `Strokes/`, which defines how the path is drawn.</summary>
    public string Stroke
    {
        get => stroke;
        set => stroke = value;
    }

    /// <summary>A factor for the width that the stroke defines.</summary>
    public float Width
    {
        get => width;
        set => width = value;
    }

    /// <summary>The colours that tint the stroke, changing from the start of the path to its end.</summary>
    public Color StartColor { get; set; } = Color.White;
    public Color EndColor { get; set; } = Color.White;

    /// <summary>Colours along the path, which replace the two colours above; null for none.</summary>
    public Gradient? Gradient { get; set; }

    internal Color ColorAt(float share) => Gradient is { } gradient ? gradient.Evaluate(share) : Color.Lerp(StartColor, EndColor, share);

    /// <summary>The points of the path. With fewer than two, nothing is drawn.</summary>
    internal abstract ReadOnlySpan<Vector3> Way { get; }

    public void Gather(WorldPicture picture) => picture.Effects.Add(this);
}
