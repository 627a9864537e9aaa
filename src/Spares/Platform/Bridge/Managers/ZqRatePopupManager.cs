namespace Modules.Platform;

/// <summary>Shows the store's own dialog for rating the game. There is none on a desktop.</summary>
public static class ZqRatePopupManager
{
    public static bool IsAvalaiblePopUp => false;
    public static void ShowPopUp() { }
}
