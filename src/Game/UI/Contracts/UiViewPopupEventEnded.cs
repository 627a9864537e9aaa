namespace Brakkel.UI;

public class UiViewPopupEventEnded : UiViewCanvasGroup;
