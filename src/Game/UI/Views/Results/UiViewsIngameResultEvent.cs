using Brakkel.Engine;

namespace Brakkel.UI;

public sealed class UiViewsIngameResultEvent : UiViewCanvasGroup
{
    [Bound] public Label Title = null!, SubTitle = null!, Count = null!;
    [Bound] public Button ButtonClaim = null!, ButtonDiscard = null!, ButtonWatchAd = null!, ButtonBack = null!;
}
