using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A page that explains the battle pass. A press anywhere closes it.</summary>
public class BattlePassTutorCanvas : UiViewCanvasGroup
{
    [Bound] Button backgroundButton = null!;

    public Button BackgroundButton => backgroundButton;

    public sealed class Factory : ViewFactory<BattlePassTutorCanvas>;
}
