using Brakkel.Engine;

namespace Modules.DevMenu;

/// <summary>One option in a group of radio buttons.</summary>
public class RadioToggle : Component
{
    [Bound] public Toggle Toggle = null!;
    [Bound] public Label Text = null!;
}
