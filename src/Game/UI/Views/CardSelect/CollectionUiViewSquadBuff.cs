namespace Brakkel.UI;

public sealed class CollectionUiViewSquadBuff : UiCollection<UIViewHeroSquadBuffItem>;
