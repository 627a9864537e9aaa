namespace Brakkel.UI;

public class UiViewInGameBoosterCollection : UiCollection<UiVIewInGameBoosterItem>;
