using Brakkel.Engine;

namespace Brakkel.UI;

/// A view that fades.
public class UiViewCanvasGroup : UiView
{
    [Bound] public RectTransform Body = null!;
    [Bound] public CanvasGroup CanvasGroup = null!;
}
