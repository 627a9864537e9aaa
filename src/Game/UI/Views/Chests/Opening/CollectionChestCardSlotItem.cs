namespace Brakkel.UI;

public class CollectionChestCardSlotItem : UiCollection<UiViewChestCardSlotItem>;
