using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Brakkel.UI;
using NSubstitute;
using R3;
using State = Brakkel.UI.DailyQuestsBonusRewardItem.State;

namespace Brakkel.Tests.UI.Views;

public sealed class DailyQuestsMilestoneTests : ScreenViewTest
{
    readonly QuestsVo record = new();
    readonly List<int> claimed = [];
    readonly IRewardsPopup popup = Substitute.For<IRewardsPopup>();
    readonly IPlayerResourceService purse = Substitute.For<IPlayerResourceService>();

    DailyQuestsMilestone Open(int medals)
    {
        record.MedalsForDayCollected = medals;
        var quests = Substitute.For<IQuestsDataService>();
        quests.DataVo.Returns(record);
        var signals = new SignalBus();
        Signals.DeclareSceneSignals(signals);
        var data = new QuestsData { QuestDailyMilestoneRewards = [.. new[] { 30, 10, 20 }.Select(static count => new QuestDailyMilestoneReward { RequiredCount = count, Rewards = [RewardData.Create("Currency_Soft", count)!] })] };
        var view = Show<UiViewQuests>("quests");
        view.dailyContainer.IsActive = true;
        GameLoop.Frame();
        view.DailyQuestsMilestone.Init(data, quests, new(Substitute.For<ICardsDataService>(), purse, Hub.Player, signals), popup, signals);
        view.DailyQuestsMilestone.OnClaim.Subscribe(claimed.Add);
        return view.DailyQuestsMilestone;
    }

    static State[] States(DailyQuestsMilestone milestones) => [.. milestones.GetComponentInChildren<DailyQuestsMilestoneRewardsCollection>()!.GetItems().Select(static i => i.CurrentState)];

    [Theory]
    [InlineData(5, "Default Default Default")]
    [InlineData(25, "Completed Default Default")]
    [InlineData(25, "Claimed Completed Default", 10)]
    [InlineData(90, "Claimed Claimed Completed", 10, 20)]
    public void Only_the_lowest_that_was_reached_can_be_claimed(int medals, string states, params int[] already)
    {
        record.ClaimedMilestones = [.. already];
        Assert.Equal(states, string.Join(' ', States(Open(medals))));
    }

    [Fact]
    public void Each_is_given_once_however_often_it_is_pressed()
    {
        var milestones = Open(25);
        var button = milestones.GetComponentInChildren<DailyQuestsMilestoneRewardsCollection>()!.GetItems()[0].TakeButton;
        for (int i = 0; i < 2; i++)
            Finger.Click(button);
        Assert.Equal([10], claimed);
        Assert.Equal([10], record.ClaimedMilestones!);
        popup.Received(1).ShowRewards(Arg.Any<List<RewardData>>(), Arg.Any<Action?>());
        Assert.Equal([State.Claimed, State.Completed, State.Default], States(milestones));
    }
}
