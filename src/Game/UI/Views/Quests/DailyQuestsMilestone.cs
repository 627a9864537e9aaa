using System.Globalization;
using Brakkel.Analytics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using R3;
using State = Brakkel.UI.DailyQuestsBonusRewardItem.State;

namespace Brakkel.UI;

/// The medals of the day, and the rewards along their way. They are claimed here, the lowest first.
public class DailyQuestsMilestone : UiView
{
    [Bound] public Slider ProgressSlider = null!;
    [Bound] public RectTransform CompletedBack = null!;
    [Bound] DailyQuestsMilestoneRewardsCollection rewardsCollection = null!;
    readonly Subject<int> onClaim = new();
    SignalBus signalBus = null!;
    float currentPoints;
    /// Where the bar is full.
    [Bound(Optional = true)] float maxPoints = 90;
    QuestsData questsData = null!;
    IQuestsDataService questsDataService = null!;
    RewardsController rewardsController = null!;
    IRewardsPopup uiViewRewardsPresenter = null!;
    List<DailyQuestsBonusRewardItem> dailyQuestsBonusRewardItems = [];

    /// With the medals that a claimed reward has asked for.
    public Observable<int> OnClaim => onClaim;

    public void Init(QuestsData questsData, IQuestsDataService questsDataService, RewardsController rewardsController, IRewardsPopup uiViewRewardsPresenter, SignalBus signalBus)
    {
        (this.questsData, this.questsDataService, this.rewardsController) = (questsData, questsDataService, rewardsController);
        (this.uiViewRewardsPresenter, this.signalBus) = (uiViewRewardsPresenter, signalBus);
        maxPoints = questsData.QuestDailyMilestoneRewards.Select(static m => m.RequiredCount).DefaultIfEmpty((int)maxPoints).Max();
        dailyQuestsBonusRewardItems = [];
        CreateItems();
        UpdateProgress();
    }

    void CreateItems()
    {
        rewardsCollection.Clear();
        foreach (var milestone in questsData.QuestDailyMilestoneRewards.OrderBy(static m => m.RequiredCount))
        {
            var item = rewardsCollection.AddItem();
            item.Init(milestone);
            dailyQuestsBonusRewardItems.Add(item);
            item.SetState(GetItemState(milestone));
            item.TakeButton.Clicked.Subscribe(_ => ClaimReward(milestone)).AddTo(item);
        }
    }

    public void UpdateProgress()
    {
        currentPoints = questsDataService.DataVo.MedalsForDayCollected;
        SetProgress();
        UpdateStates();
        UpdateCurrentMedalProgress();
    }

    void SetProgress() => ProgressSlider.Value = currentPoints / maxPoints;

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

    /// The next one counts from the last one reached.
    public void UpdateCurrentMedalProgressMinMax()
    {
        var next = dailyQuestsBonusRewardItems.Where(static i => i.CurrentState == State.Default).MinBy(static i => i.Item.RequiredCount);
        int reached = dailyQuestsBonusRewardItems.Where(static i => i.CurrentState != State.Default).Select(static i => i.Item.RequiredCount).DefaultIfEmpty().Max();
        if (next is not null)
            next.SetCounter((int)currentPoints - reached, next.Item.RequiredCount - reached);
    }

    public int GetReadyToClaimCount() => dailyQuestsBonusRewardItems.Count(static i => i.CurrentState == State.Completed);

    bool IsClaimed(QuestDailyMilestoneReward milestone) => questsDataService.DataVo.ClaimedMilestones?.Contains(milestone.RequiredCount) == true;

    /// Reads the states that the items have by now: who is asked in the order of the medals leaves one to claim.
    State GetItemState(QuestDailyMilestoneReward milestone)
    {
        if (IsClaimed(milestone))
            return State.Claimed;
        var items = dailyQuestsBonusRewardItems;
        var next = items.Find(static i => i.CurrentState == State.Completed)
            ?? items.Where(static i => i.CurrentState == State.Default).MinBy(static i => i.Item.RequiredCount)
            ?? items.MinBy(static i => i.Item.RequiredCount);
        return currentPoints >= milestone.RequiredCount && next?.Item.RequiredCount == milestone.RequiredCount ? State.Completed : State.Default;
    }

    /// Once, and only when the day's medals have reached it.
    void ClaimReward(QuestDailyMilestoneReward milestone)
    {
        if (IsClaimed(milestone) || currentPoints < milestone.RequiredCount)
            return;
        (questsDataService.DataVo.ClaimedMilestones ??= []).Add(milestone.RequiredCount);
        var given = milestone.Rewards.Select(rewardsController.GiveReward).OfType<RewardData>().ToList();
        signalBus.Fire<SignalSaveGame>();
        uiViewRewardsPresenter.ShowRewards(given);
        UpdateStates();
        UpdateCurrentMedalProgress();
        ServicesHub.Instance.EventsService.Tell(CustomEventName.DailyQuestsMilestoneRewardClaimed,
            new() { [CustomEventParamsName.DailyMilestoneRequiredMedals] = milestone.RequiredCount.ToString(CultureInfo.InvariantCulture) });
        onClaim.OnNext(milestone.RequiredCount);
    }
}
