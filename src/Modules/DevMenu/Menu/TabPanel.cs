using Brakkel.Engine;

namespace Brakkel.Tools.DevMenu;

/// One page.
public class TabPanel : Component
{
    [Bound] public Transform Container = null!;
}
