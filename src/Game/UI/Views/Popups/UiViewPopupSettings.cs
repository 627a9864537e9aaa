using Brakkel.Engine;

namespace Brakkel.UI;

public class UiViewPopupSettings : UiViewCanvasGroup
{
    [Bound] public Button ButtonClose = null!, ButtonCrossClose = null!;
    [Bound] public UiToggleButton ButtonMusic = null!, ButtonSound = null!;
    [Bound(Optional = true)] public Dropdown? DropdownQuality;
    [Bound] public UiViewQualityToggle QualityToggle = null!;
    [Bound] public Button ButtonPrivacyPolicy = null!;
}
