namespace Brakkel.UI;

public sealed class UiViewsIngameResultWin : UiViewsIngameResult;
