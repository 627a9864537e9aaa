using Brakkel.Engine;
using Brakkel.Meta;
using R3;
using State = Brakkel.UI.DailyQuestsBonusRewardItem.State;

namespace Brakkel.UI;

/// <summary>The bar with the medals of the day and the rewards for them. The player claims the rewards here, starting with the lowest.</summary>
public class DailyQuestsMilestone : UiView
{
    [Bound] public Slider ProgressSlider = null!;
    [Bound] public RectTransform CompletedBack = null!;
    [Bound] DailyQuestsMilestoneRewardsCollection rewardsCollection = null!;
    readonly Subject<QuestDailyMilestoneReward> onClaim = new();
    /// <summary>The number of medals at which the bar is full.</summary>
    [Bound(Optional = true)] float maxPoints = 90;
    IQuestsDataService questsDataService = null!;
    List<DailyQuestsBonusRewardItem> dailyQuestsBonusRewardItems = [];

    /// <summary>Emits the reward that the player wants to claim.</summary>
    public Observable<QuestDailyMilestoneReward> OnClaim => onClaim;

    float CurrentPoints => questsDataService.DataVo.MedalsForDayCollected;

    public void Init(QuestsData questsData, IQuestsDataService questsDataService)
    {
        this.questsDataService = questsDataService;
        maxPoints = questsData.QuestDailyMilestoneRewards.Select(static m => m.RequiredCount).DefaultIfEmpty((int)maxPoints).Max();
        CreateItems(questsData.QuestDailyMilestoneRewards);
        UpdateProgress();
    }

    void CreateItems(List<QuestDailyMilestoneReward> milestones)
    {
        dailyQuestsBonusRewardItems = [];
        rewardsCollection.Clear();
        foreach (var milestone in milestones.OrderBy(static m => m.RequiredCount))
        {
            var item = rewardsCollection.AddItem();
            item.Init(milestone);
            dailyQuestsBonusRewardItems.Add(item);
            item.TakeButton.Clicked.Subscribe(_ => onClaim.OnNext(milestone)).AddTo(item);
        }
    }

    public void UpdateProgress()
    {
        SetProgress();
        UpdateStates();
        UpdateCurrentMedalProgress();
    }

    void SetProgress() => ProgressSlider.Value = CurrentPoints / maxPoints;

    void UpdateStates()
    {
        foreach (var item in dailyQuestsBonusRewardItems)
            item.SetState(GetItemState(item.Item));
    }

    void UpdateCurrentMedalProgress()
    {
        foreach (var item in dailyQuestsBonusRewardItems)
            item.SetCounter(item.CurrentState == State.Default);
    }

    State GetItemState(QuestDailyMilestoneReward milestone) =>
        questsDataService.IsMilestoneClaimed(milestone) ? State.Claimed : questsDataService.NextMilestone?.RequiredCount == milestone.RequiredCount ? State.Completed : State.Default;

    /// <summary>Shows the progress towards the next reward, counted from the last one reached.</summary>
    public void UpdateCurrentMedalProgressMinMax()
    {
        var next = dailyQuestsBonusRewardItems.Where(static i => i.CurrentState == State.Default).MinBy(static i => i.Item.RequiredCount);
        int reached = dailyQuestsBonusRewardItems.Where(static i => i.CurrentState != State.Default).Select(static i => i.Item.RequiredCount).DefaultIfEmpty().Max();
        if (next is not null)
            next.SetCounter((int)CurrentPoints - reached, next.Item.RequiredCount - reached);
    }
}
