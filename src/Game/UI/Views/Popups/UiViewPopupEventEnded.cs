using Brakkel.Engine;

namespace Brakkel.UI;

public class UiViewPopupEventEnded : UiViewCanvasGroup
{
    [Bound] public Label Title = null!, SubTitle = null!;
    [Bound] public Button ButtonOk = null!;

    public sealed class Factory : ViewFactory<UiViewPopupEventEnded>;
}
