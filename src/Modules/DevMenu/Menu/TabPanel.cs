using Brakkel.Engine;

namespace Modules.DevMenu;

/// One page.
public class TabPanel : Component
{
    [Bound] public Transform Container = null!;
}
