using Brakkel.Engine;

namespace Modules.DevMenu.V1;

public class ColorWidget(string label, Color currentColor, Action<Color>? onChange) : Widget(label)
{
    public Color CurrentColor { get; } = currentColor;
    public Action<Color>? OnChange { get; } = onChange;
}
