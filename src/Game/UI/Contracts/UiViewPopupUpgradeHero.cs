namespace Brakkel.UI;

public class UiViewPopupUpgradeHero : UiViewCanvasGroup;
