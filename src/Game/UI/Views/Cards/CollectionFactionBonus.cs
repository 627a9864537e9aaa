namespace Brakkel.UI;

public sealed class CollectionFactionBonus : UiCollection<UiViewFactionBonus>;
