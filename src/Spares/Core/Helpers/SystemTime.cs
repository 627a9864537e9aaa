using Brakkel.Engine;

namespace Modules.General.HelperClasses;

/// <summary>The local time in seconds.</summary>
public static class SystemTime
{
    static readonly double _timeAtLaunch = time;

    public static double time => Clock.Now.Ticks * 1e-7;

    /// <summary>The seconds since this property was first read.</summary>
    public static double timeSinceLaunch => time - _timeAtLaunch;
}
