namespace Modules.Platform;

/// The store's own question for stars, where it has one. This one has none.
public static class ZqRatePopupManager
{
    public static bool IsAvalaiblePopUp => false;
    public static void ShowPopUp() { }
}
