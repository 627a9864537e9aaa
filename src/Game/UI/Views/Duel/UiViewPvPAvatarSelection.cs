using Brakkel.Engine;

namespace Brakkel.UI;

public class UiViewPvPAvatarSelection : UiViewCanvasGroup
{
    [Bound] Button continueButton = null!;
    [Bound] UiAvatarCollection uiAvatarCollection = null!;

    public Button ContinueButton => continueButton;
    public UiAvatarCollection UiAvatarCollection => uiAvatarCollection;
}
