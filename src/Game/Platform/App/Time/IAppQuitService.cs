namespace Brakkel.Platform;

public interface IAppQuitService
{
    /// Asks the player first.
    void RequestQuit();
}
