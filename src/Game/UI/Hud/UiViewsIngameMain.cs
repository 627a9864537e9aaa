using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The main display of a battle, with pause button, joystick, counters and notices.</summary>
public class UiViewsIngameMain : UiViewCanvasGroup
{
    [Bound] public Button PauseButton = null!;
    [Bound] public SceneObject UiScreensIngameJoyStick = null!;
    [Bound] public VariableJoystick Joystick = null!;
    [Bound] public Button NoAdsOffer = null!;
    [Bound] public RectTransform BannerUnderlay = null!;
    [Bound] public Label TextLevelComplete = null!;
    [Bound] public SceneObject LevelClearedRoot = null!;
    [Bound] public SceneObject ManaBar = null!;
    [Bound] public LocationProgressBarContainer LocationProgressBarContainer = null!;
    [Bound] public Label CardPickedText = null!;
    [Bound] public Image CardPickedImage = null!;
    [Bound] public SceneObject CardPickedRoot = null!;
    [Bound] public CurrencyWidgetsPanel CurrencyWidgetsPanel = null!;
    [Bound] public MoneyWidget EventCups = null!, PvPDemonHeads = null!;
    [Bound] public Transform[] HudObjects = [];
    [Bound(Optional = true)] public float IngameDelayBeforeShowLevelProgressBar = 2, IngameTextMessageShowHideDuration = 0.3f,
        IngameTextPerkMessageStayDuration = 4.5f, IngameTextOtherMessageStayDuration = 1.5f;
}
