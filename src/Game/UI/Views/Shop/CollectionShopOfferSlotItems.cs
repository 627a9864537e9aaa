namespace Brakkel.UI;

public class CollectionShopOfferSlotItems : UiCollection<ShopOfferSlotItem>;
