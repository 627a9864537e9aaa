using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Asks the player to rate the game.</summary>
public class UiViewPopupRateUs : UiViewCanvasGroup
{
    [Bound] public Button ButtonCrossClose = null!, ButtonRate = null!;
    [Bound] public List<TwoStatesButton> Stars = [];

    public sealed class Factory : ViewFactory<UiViewPopupRateUs>;
}
