namespace Brakkel.Platform;

/// <summary>The frames per second, measured over the given number of last seconds, up to a minute. -1 when nothing has been measured.</summary>
public interface IFpsService
{
    int GetAvgFps(int secondsInterval);
    int GetMaxFps(int secondsInterval);
    int GetMinFps(int secondsInterval);
}
