using Brakkel.Engine;

namespace Modules.DevMenu;

/// One of several choices that are all seen.
public class RadioToggle : Component
{
    [Bound] public Toggle Toggle = null!;
    [Bound] public Label Text = null!;
}
