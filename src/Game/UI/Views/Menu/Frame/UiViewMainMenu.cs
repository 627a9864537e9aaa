using Brakkel.Engine;

namespace Brakkel.UI;

/// The pages of the menu, side by side.
public class UiViewMainMenu : UiViewCanvasGroup
{
    [Bound] public ScrollList HorizontalScrollRect = null!;
    /// From left to right.
    [Bound(Optional = true)] public List<MainMenuPageType> PageNumberToView = [];
    [Bound] public Dictionary<MainMenuPageType, UiView> MainMenuToView = [];
}
