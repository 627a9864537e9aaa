namespace Brakkel.UI;

public sealed class CollectionRewardSlotItems : UiCollection<UiViewRewardSlotItem>;
