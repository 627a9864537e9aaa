using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Shows the next quest of a cascade event.</summary>
public class UiViewCascadeEventInfo : UiViewCanvasGroup
{
    [Bound] public Button CloseButton = null!, BackButton = null!, StartButton = null!;
    [Bound] public ProgressBarView ProgressBarView = null!;
    [Bound] public Label Timer = null!, Info = null!;

    public sealed class Factory : ViewFactory<UiViewCascadeEventInfo>;
}
