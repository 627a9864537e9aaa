using Brakkel.Engine;

namespace Brakkel.UI;

/// The long quests and those of the day, each on a tab.
public class UiViewQuests : UiViewCanvasGroup
{
    [Bound] public Label Title = null!;
    /// How the lines come in.
    [Bound(Optional = true)] public float AnimateQuestsDuration = 0.5f, AnimateQuestsDelay = 0.02f, AnimateQuestsOffset = 100;
    [Bound] public CollectionQuestInfoItem QuestItemsCollection = null!, QuestItemsCollectionDaily = null!;
    [Bound] public UiViewQuestInfoItem MainQuestInfoItem = null!;
    [Bound] public Button BackPanelButton = null!, CloseButton = null!, NormalTabButton = null!, DailyTabButton = null!;
    /// Until the next day's quests.
    [Bound] public Label DailyTimerLabel = null!, DailyTimerValue = null!;
    [Bound] public SceneObject TabActiveDaily = null!;
    [Bound] public Label TabLabelDaily = null!, TabLabelDailyActive = null!;
    [Bound] public SceneObject TabActiveNormal = null!;
    [Bound] public Label TabLabelNormal = null!, TabLabelNormalActive = null!;
    [Bound] public SceneObject dailyContainer = null!, normalContainer = null!;
    [Bound] public RectTransform DailyBookmarkBase = null!, CommonBookmarkBase = null!;
    /// The widths of the chosen tab and of the other.
    [Bound(Optional = true)] public int ActiveBookmarkSize = 520, DisabledBookmarkSize = 320;
    [Bound] public SceneObject RedDotBookmarkDaily = null!, RedDotBookmarkCommon = null!;
    [Bound] public Label RedDotBookmarkDailyCounter = null!, RedDotBookmarkCommonCounter = null!;
    [Bound] public SceneObject BookmarkLockedDaily = null!;
    [Bound] public DailyQuestsMilestone DailyQuestsMilestone = null!;
    [Bound] public ScrollList DailyQuestsScrollRect = null!;
}
