namespace Brakkel.Platform;

public interface IAppQuitService
{
    /// <summary>Asks the player for confirmation first.</summary>
    void RequestQuit();
}
