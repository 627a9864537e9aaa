namespace Brakkel.UI;

public sealed class CollectionFactionFilterButton : UiCollection<UiViewFactionFilterButton>;
