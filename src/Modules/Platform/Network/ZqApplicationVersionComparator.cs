using Brakkel.Engine;

namespace Modules.Platform;

public sealed class ZqApplicationVersionComparator : Component
{
    /// Asks the device each time.
    public static bool IsCurrentGameVersionLatest => !ZqActivity.IsNeedUpdate;
}
