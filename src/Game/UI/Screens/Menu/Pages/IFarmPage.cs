namespace Brakkel.UI;

public interface IFarmPage : IMainMenuPage
{
    bool IsModeAvailable();
    void LockPage();
    void UnlockPage();
    /// The timed events have a list of their own there.
    void ShowEvents();
}
