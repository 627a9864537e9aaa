namespace Brakkel.UI;

public class CollectionShopSlotItems : UiCollection<ShopSlotItem>;
