namespace Brakkel.UI;

public class UiViewPopupBuyTickets : UiViewCanvasGroup;
