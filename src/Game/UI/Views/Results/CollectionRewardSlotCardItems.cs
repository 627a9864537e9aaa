namespace Brakkel.UI;

public sealed class CollectionRewardSlotCardItems : UiCollection<UiViewRewardSlotItem>;
