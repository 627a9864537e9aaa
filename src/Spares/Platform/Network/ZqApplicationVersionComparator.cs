using Brakkel.Engine;

namespace Modules.Platform;

public sealed class ZqApplicationVersionComparator : Component
{
    /// <summary>Whether the game is up to date. Asks the device at each access.</summary>
    public static bool IsCurrentGameVersionLatest => !ZqActivity.IsNeedUpdate;
}
