using Brakkel.Engine;

namespace Brakkel.UI;

/// A view that fades.
public class UiViewCanvasGroup : UiView
{
    [Bound] public RectTransform Body = null!;
    [Bound] public CanvasGroup CanvasGroup = null!;

    /// The player has answered, and it is on its way out. What is pressed meanwhile does nothing.
    public bool IsClosing
    {
        get;
        internal set
        {
            if (field == value)
                return;
            field = value;
            CanvasGroup.IsInteractable = !value;
        }
    }

    /// Takes one answer for each showing: true for the first, false for those that come while it fades away.
    public bool TakeAnswer()
    {
        if (IsClosing)
            return false;
        return IsClosing = true;
    }
}
