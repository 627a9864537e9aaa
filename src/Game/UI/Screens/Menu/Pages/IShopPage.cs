namespace Brakkel.UI;

public interface IShopPage : IMainMenuPage
{
    bool IsShopAvailable();
    void LockPage();
    void UnlockPage();
    void ScrollToSections(EShopSections section, float offset);
}
