namespace Brakkel.UI;

public class UiViewPopupLackCurrency : UiViewCanvasGroup;
