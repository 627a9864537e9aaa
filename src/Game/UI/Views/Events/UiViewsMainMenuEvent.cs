using Brakkel.Engine;

namespace Brakkel.UI;

/// The event: its ladder of cups, how hard the next level is to be, and what it costs.
public class UiViewsMainMenuEvent : UiViewCanvasGroup
{
    [Bound] public Button PlayButton = null!, CloseButton = null!, DifficultyLeftButton = null!, DifficultyRightButton = null!;
    [Bound] public Label Title = null!, TimeToEndLabel = null!, TimeToEnd = null!, Difficulty = null!, Price = null!, Reward = null!, Power = null!, EventCompleted = null!;
    [Bound] public UiViewAutoBattle AutoBattle = null!, AutoBattleLocked = null!;
    /// Whether won cups fly to the ladder, and from where to where.
    [Bound(Optional = true)] public bool ShowStream;
    [Bound] public Transform StreamSource = null!, StreamTarget = null!;
    [Bound] public Slider Progress = null!;
    [Bound] public SceneObject ProgressVfx = null!;
    /// Everything about the next level.
    [Bound] public SceneObject NextJourney = null!;
    [Bound] public ScrollList ScrollRect = null!;
    [Bound] public UiViewCollection ProgressRewards = null!, Factions = null!;
    [Bound] public SceneObject[] DifficultyDots = [];
    [Bound] public Label DebugInfo = null!;
}
