namespace Brakkel.UI;

public sealed class UiViewsIngameResultLose : UiViewsIngameResult;
