using Brakkel.Engine;

namespace Modules.DevMenu;

/// <summary>One page of the menu, which contains widgets.</summary>
public class TabPanel : Component
{
    [Bound] public Transform Container = null!;
}
