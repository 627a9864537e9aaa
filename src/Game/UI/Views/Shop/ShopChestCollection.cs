namespace Brakkel.UI;

public class ShopChestCollection : UiCollection<ShopChestItem>;
