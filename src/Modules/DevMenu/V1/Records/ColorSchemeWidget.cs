using Brakkel.Engine;

namespace Modules.DevMenu.V1;

public class ColorSchemeWidget(Action<Color, int>? onChange) : Widget("Color schemes")
{
    /// With the scheme's number.
    public Action<Color, int>? OnChange { get; } = onChange;
}
