using Brakkel.Engine;

namespace Brakkel.UI;

public class UiFxItemView : UiView
{
    [Bound] public RectTransform Body = null!;
    [Bound] public Label TextAmount = null!;
}
