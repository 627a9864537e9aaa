namespace Brakkel.UI;

public interface IFarmPage : IMainMenuPage
{
    bool IsModeAvailable();
    void LockPage();
    void UnlockPage();
    /// <summary>Opens the window of the timed event, which belongs to this page.</summary>
    void ShowEvents();
}
