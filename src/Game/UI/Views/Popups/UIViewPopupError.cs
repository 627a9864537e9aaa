using Brakkel.Engine;

namespace Brakkel.UI;

public class UIViewPopupError : UiViewCanvasGroup
{
    [Bound] public Label TextCaption = null!, TextDescription = null!;
    [Bound] public Button ButtonOk = null!;

    public sealed class Factory : ViewFactory<UIViewPopupError>;
}
