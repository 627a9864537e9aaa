using R3;

namespace Brakkel.Platform;

/// What happens to the program as a whole, for the game's services.
public interface IApplicationState
{
    /// True when the player turns to something else, false when he is back.
    Observable<bool> OnApplicationPause { get; }
    Observable<Unit> OnApplicationQuit { get; }
    bool IsPaused { get; }
    bool HasInternet { get; }
}
