namespace Brakkel.Meta;

/// <summary>Loads and saves the player's data.</summary>
public interface IGameDataController
{
    void Save();
    void Reset();
    /// <summary>Starts reading the save on a worker thread while the main thread has other work.</summary>
    void PrepareLocalData();
    /// <summary>Calls back with whether the save could be loaded. The game continues in either case.</summary>
    void LoadLocalData(Action<bool> resultCallback);
}
