using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A row with a daily quest. It stays readable after its reward has been claimed, and when it requires the premium battle pass.</summary>
public class UIViewQuestInfoItemDaily : UiViewQuestInfoItem
{
    [Bound] public Button RoyalPass = null!;
    /// <summary>The background that marks quests of the premium battle pass.</summary>
    [Bound] public RectTransform RoyalInProgressBack = null!;
    [Bound] public CanvasGroup ClaimedCanvasGroup = null!;
    [Bound(Optional = true)] public float ClaimedAlpha = 0.5f;

    public override void SetState(QuestItemState state, Action? action)
    {
        SwitchState(state, action);
        if (state == QuestItemState.InProgress)
        {
            ClaimedCanvasGroup.Alpha = 1;
            SetAllItemsVisible(true, disableProgress: false);
        }
        else if (state == QuestItemState.Completed)
            HideProgress();
        else
        {
            if (state == QuestItemState.Claimed)
                ClaimedCanvasGroup.Alpha = ClaimedAlpha;
            SetAllItemsVisible(true, disableProgress: true);
        }
    }

    public void SetAsRoyalQuest(bool isRoyal) => RoyalInProgressBack.SceneObject.IsActive = isRoyal;
}
