using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// <summary>Reads and writes the colours of a line: one for each end, or a gradient.</summary>
public class LineRendererColorAccess : IColorAccess
{
    public bool IsGradientApplicable => true;
    public int ColorsCount => 2;

    public void SetColor(object? target, Color[] colors)
    {
        if (target is not Line line || !line.Exists())
            return;
        if (colors.Length > 0)
            line.StartColor = colors[0];
        if (colors.Length > 1)
            line.EndColor = colors[1];
    }

    public Color[] GetColor(object? target) => target is Line line && line.Exists() ? [line.StartColor, line.EndColor] : [];
    public string GetColorFieldNameByIndex(int index) => index == 0 ? "StartColor" : "EndColor";

    /// <summary>Sets the gradient of the line. With an empty gradient, the line uses its two end colours.</summary>
    public void SetGradient(object? target, Gradient gradient)
    {
        if (target is Line line && line.Exists())
            line.Gradient = gradient.Keys.Count > 0 ? gradient : null;
    }

    public Gradient? GetGradient(object? target) => target is Line line && line.Exists() ? line.Gradient : null;
}
