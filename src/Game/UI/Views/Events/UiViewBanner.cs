using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Announces that an event has begun.</summary>
public class UiViewBanner : UiViewCanvasGroup
{
    [Bound] public Label Timer = null!;
    [Bound] public Button BannerBackButton = null!, ContentButton = null!, CloseButton = null!;
    [Bound] public Label Title = null!;
    [Bound] public Image BannerBack = null!;
}
