namespace Modules.Platform;

public interface IGeoService
{
    /// Finds out the player's country and tells the manager, once for all starts. Calls back, on the main thread, whether there was an answer.
    void Initialize(IStatisticsManager statisticsManager, Action<bool> callback);
}
