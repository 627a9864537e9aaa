namespace Brakkel.Engine;

/// <summary>Colours that blend into each other over time. Time usually goes from 0 to 1.</summary>
public sealed class Gradient
{
    readonly GradientKey[] keys;

    public Gradient(params GradientKey[] keys) => this.keys = [.. keys.OrderBy(static k => k.Time)];

    public IReadOnlyList<GradientKey> Keys => keys;

    /// <summary>Returns the colour at a time. A gradient without keys is white.</summary>
    public Color Evaluate(float time)
    {
        if (keys.Length == 0)
            return Color.White;
        int next = 0;
        while (next < keys.Length && keys[next].Time <= time)
            next++;
        if (next == 0)
            return keys[0].Color;
        if (next == keys.Length)
            return keys[^1].Color;
        ref readonly var from = ref keys[next - 1];
        ref readonly var to = ref keys[next];
        return Color.Lerp(from.Color, to.Color, (time - from.Time) / (to.Time - from.Time));
    }
}
