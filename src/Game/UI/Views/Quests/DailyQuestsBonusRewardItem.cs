using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// <summary>The reward for collecting a certain number of medals in one day.</summary>
public class DailyQuestsBonusRewardItem : UiView
{
    /// <summary>Only the next reward to claim is `Completed`. Later ones stay `Default`, even if there are enough medals for them.</summary>
    public enum State { Completed, Claimed, Default }

    [Bound] public Image Icon = null!;
    [Bound] public RectTransform CompletedContainer = null!, ClaimedContainer = null!, DefaultContainer = null!;
    [Bound] public Button TakeButton = null!;
    [Bound] public Label RequiredMedals = null!;

    public QuestDailyMilestoneReward Item { get; private set; } = null!;
    public State CurrentState { get; private set; }

    public void Init(QuestDailyMilestoneReward milestone) => Item = milestone;

    public void SetCounter(bool show)
    {
        RequiredMedals.SceneObject.IsActive = show;
        RequiredMedals.Text = $"{Item.RequiredCount}";
    }

    public void SetCounter(int current, int max)
    {
        RequiredMedals.SceneObject.IsActive = true;
        RequiredMedals.Text = $"{current}/{max}";
    }

    public void SetState(State state)
    {
        CurrentState = state;
        RequiredMedals.SceneObject.IsActive = false;
        CompletedContainer.SceneObject.IsActive = state == State.Completed;
        ClaimedContainer.SceneObject.IsActive = state == State.Claimed;
        DefaultContainer.SceneObject.IsActive = state == State.Default;
    }
}
