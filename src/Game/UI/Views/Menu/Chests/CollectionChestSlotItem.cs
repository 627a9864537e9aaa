namespace Brakkel.UI;

public class CollectionChestSlotItem : UiCollection<UiViewChestSlotItem>;
