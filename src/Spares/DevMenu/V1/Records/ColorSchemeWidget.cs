using Brakkel.Engine;

namespace Modules.DevMenu.V1;

public class ColorSchemeWidget(Action<Color, int>? onChange) : Widget("Color schemes")
{
    /// <summary>Called with the new colour and the id of the scheme.</summary>
    public Action<Color, int>? OnChange { get; } = onChange;
}
