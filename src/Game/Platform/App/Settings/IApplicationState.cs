using R3;

namespace Brakkel.Platform;

/// <summary>The state of the program as a whole.</summary>
public interface IApplicationState
{
    /// <summary>Raised with true when the player turns to another program, and with false when they return.</summary>
    Observable<bool> OnApplicationPause { get; }
    Observable<Unit> OnApplicationQuit { get; }
    bool IsPaused { get; }
    bool HasInternet { get; }
}
