using Brakkel.Engine;
using R3;

namespace Brakkel.UI;

/// <summary>A row with a quest, its progress and its rewards. What its button does depends on the state of the quest.</summary>
public class UiViewQuestInfoItem : UiView
{
    [Bound] public Label questName = null!;
    [Bound] public Slider progressSlider = null!;
    [Bound] public Label progressLabel = null!;
    [Bound] public CollectionRewardItemView rewardsCollection = null!;
    /// <summary>The objects to show, one for each <see cref="QuestItemState"/>.</summary>
    [Bound] public SceneObject[] states = [];
    public Button? activeButton;
    [Bound] public Transform debugCompleteButtonRoot = null!;
    [Bound] public SceneObject newQuestVfx = null!;
    /// <summary>A button for testers, created when they switch it on; otherwise null.</summary>
    public Button? DebugCompleteButton;
    public string QuestId = "";
    Action? buttonAction;

    protected override void WhenCreated()
    {
        foreach (var state in states)
            if (state.GetComponentInChildren<Button>(includeInactive: true) is { } button)
                button.Clicked.Subscribe(_ => buttonAction?.Invoke()).AddTo(this);
    }

    public virtual void SetState(QuestItemState state, Action? action)
    {
        SwitchState(state, action);
        if (state == QuestItemState.InProgress)
            SetAllItemsVisible(true, disableProgress: false);
        else if (state == QuestItemState.Completed)
            HideProgress();
        else if (state == QuestItemState.Claimed)
            SetAllItemsVisible(false, disableProgress: false);
    }

    protected void SwitchState(QuestItemState state, Action? action)
    {
        buttonAction = action;
        for (int i = 0; i < states.Length; i++)
            states[i].IsActive = i == (int)state;
        activeButton = states[(int)state].GetComponentInChildren<Button>();
    }

    protected void HideProgress() => progressSlider.SceneObject.IsActive = progressLabel.SceneObject.IsActive = false;

    public void SetAllItemsVisible(bool value, bool disableProgress)
    {
        questName.SceneObject.IsActive = progressLabel.SceneObject.IsActive = rewardsCollection.GetCollectionRoot.SceneObject.IsActive = value;
        progressSlider.SceneObject.IsActive = value && !disableProgress;
    }
}
