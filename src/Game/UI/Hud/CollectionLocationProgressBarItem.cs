namespace Brakkel.UI;

public sealed class CollectionLocationProgressBarItem : UiCollection<LocationProgressBar>;
