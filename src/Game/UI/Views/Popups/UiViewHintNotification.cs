using Brakkel.Engine;

namespace Brakkel.UI;

public class UiViewHintNotification : UiViewCanvasGroup
{
    [Bound] public Label TextCaption = null!;
}
