namespace Brakkel.UI;

public class CollectionLocationInfoItem : UiCollection<LocationInfoItem>;
