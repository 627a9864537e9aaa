namespace Brakkel.UI;

public class UiViewShopBoosterCollection : UiCollection<UiViewShopBoosterItem>;
