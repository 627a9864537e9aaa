namespace Brakkel.UI;

public class UiViewPopupsConfirm : UiViewCanvasGroup;
