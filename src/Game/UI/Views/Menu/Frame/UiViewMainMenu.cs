using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The pages of the menu, of which one is visible at a time.</summary>
public class UiViewMainMenu : UiViewCanvasGroup
{
    [Bound] public ScrollList HorizontalScrollRect = null!;
    /// <summary>The pages, in the order of their buttons from left to right.</summary>
    [Bound(Optional = true)] public List<MainMenuPageType> PageNumberToView = [];
    [Bound] public Dictionary<MainMenuPageType, UiView> MainMenuToView = [];
}
