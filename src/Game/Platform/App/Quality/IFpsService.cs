namespace Brakkel.Platform;

/// Frames a second over the last so many seconds, a minute at most; -1 where nothing has been measured.
public interface IFpsService
{
    int GetAvgFps(int secondsInterval);
    int GetMaxFps(int secondsInterval);
    int GetMinFps(int secondsInterval);
}
