using Brakkel.Engine;

namespace Brakkel.UI;

public class UiViewMainMenuTopPanel : UiView
{
    [Bound] public CurrencyWidgetsPanel CurrencyWidgetsPanel = null!;
    [Bound] public Button PauseButton = null!;
}
