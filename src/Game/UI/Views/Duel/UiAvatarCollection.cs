namespace Brakkel.UI;

public class UiAvatarCollection : UiCollection<UiViewPvPAvatarItem>;
