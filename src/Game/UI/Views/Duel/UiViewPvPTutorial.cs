using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Explains duels on one page. A press anywhere closes it.</summary>
public class UiViewPvPTutorial : UiViewCanvasGroup
{
    [Bound] Button backgroundButton = null!;

    public Button BackgroundButton => backgroundButton;

    public sealed class Factory : ViewFactory<UiViewPvPTutorial>;
}
