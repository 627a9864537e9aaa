namespace Brakkel.UI;

public class CollectionPartyHeroItem : UiCollection<UiViewPartyHeroItem>;
