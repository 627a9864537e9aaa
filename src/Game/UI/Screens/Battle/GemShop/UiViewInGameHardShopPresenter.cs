namespace Brakkel.UI;

/// Sells the gems that lack for a revive. Stands in until there is a shop: it only says that they lack.
public class UiViewInGameHardShopPresenter(IPopupWindowController popupWindowController, ILocalizationProvider localizationProvider)
{
    const string KeyNotEnoughGems = "Tittle_not_enough_gems";

    /// One of the two is called.
    public virtual void Show(int lackAmount, Action? onSuccessful, Action? onClose) =>
        popupWindowController.ShowError(localizationProvider.Get(KeyNotEnoughGems), $"{lackAmount}", onClose);
}
