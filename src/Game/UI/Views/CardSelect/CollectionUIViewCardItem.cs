namespace Brakkel.UI;

public sealed class CollectionUIViewCardItem : UiCollection<UiViewCardItem>;
