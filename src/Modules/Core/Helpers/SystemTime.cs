using Brakkel.Engine;

namespace Modules.General.HelperClasses;

/// The local clock in seconds.
public static class SystemTime
{
    static readonly double _timeAtLaunch = time;

    public static double time => Clock.Now.Ticks * 1e-7;

    /// Since the first look at this class.
    public static double timeSinceLaunch => time - _timeAtLaunch;
}
