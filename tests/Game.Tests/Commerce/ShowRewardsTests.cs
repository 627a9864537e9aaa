using Brakkel.Commerce;
using Brakkel.Composition;
using Brakkel.Meta;
using Brakkel.UI;
using Modules.Injection;
using NSubstitute;
using RewardInfo = Brakkel.UI.UiViewRewardsPresenter.RewardInfo;

namespace Brakkel.Tests.Commerce;

public sealed class ShowRewardsTests : CommerceTest
{
    readonly List<string> shown = [];
    /// <summary>Closes the rewards that the player is still looking at.</summary>
    Action? goOn;
    bool isSlow;

    protected override void Install(DiContainer container)
    {
        base.Install(container);
        var popup = Substitute.For<IRewardsPopup>();
        popup.GetInfos(null!).ReturnsForAnyArgs(static call => call.Arg<List<RewardData>>().ConvertAll(static r => new RewardInfo { label = r.Subtype, count = $"{r.Count}" }));
        popup.WhenForAnyArgs(p => p.ShowRewards(null!, null)).Do(call =>
        {
            shown.AddRange(call.Arg<List<RewardInfo>>().Select(r => $"{r.label}{r.count}{(r.isNew ? "!" : "")}"));
            if (isSlow && call.Arg<List<RewardInfo>>().Count > 0)
                goOn = call.Arg<Action>();
            else
                call.Arg<Action>()();
        });
        var opening = Substitute.For<IChestOpening>();
        opening.WhenForAnyArgs(o => o.Open(null!, null!, null!, null!, null)).Do(call =>
        {
            shown.Add(call.Arg<ChestInfo>().Id);
            call.Arg<Action>()();
        });
        container.Instance(popup);
        container.Instance(opening);
        container.Single<ShowRewardsService>();
    }

    [Fact]
    public void All_is_given_then_shown_chests_last()
    {
        Begin();
        int coins = Profile.Player.CurrencySoft.Value;
        string[] chests = [.. DataHub.Instance.Chests.Ids.Take(2)];
        var hero = DataHub.Instance.Squads.GetCardsByRarity(CardRarity.Rare)[0];
        Get<ShowRewardsService>().ShowAndApplyRewards(
        [
            RewardData.Create("Currency_Soft", 100)!,
            RewardData.Create("Chest_" + chests[0], 1)!,
            RewardData.Create("Hero_" + hero.Id, 5)!,
            RewardData.Create("Chest_" + chests[1], 1)!,
            RewardData.Create("Hero_" + hero.Id, 5)!,
        ], () => shown.Add("end"));
        Assert.Equal(["Soft100", hero.Id + "5!", hero.Id + "5", chests[1], chests[0], "end"], shown);
        Assert.True(Profile.Player.CurrencySoft.Value >= coins + 100);
        Get<ShowRewardsService>().ShowAndApplyRewards([], () => shown.Add("nothing"));
        Assert.Equal("nothing", shown[^1]);
    }

    [Fact]
    public void What_comes_meanwhile_waits_for_its_turn_and_is_the_players_already()
    {
        Begin();
        isSlow = true;
        int gems = Profile.Player.CurrencyHard.Value;
        string chest = DataHub.Instance.Chests.Ids[0];
        Get<ShowRewardsService>().ShowAndApplyRewards([RewardData.Create("Currency_Soft", 1)!, RewardData.Create("Chest_" + chest, 1)!], () => shown.Add("first"));
        Get<ShowRewardsService>().ShowAndApplyRewards([RewardData.Create("Currency_Hard", 2)!], () => shown.Add("second"));
        Assert.Equal(gems + 2, Profile.Player.CurrencyHard.Value);
        Assert.Equal(["Soft1"], shown);
        goOn!();
        Assert.Equal(["Soft1", chest, "first", "Hard2"], shown);
        goOn();
        Assert.Equal("second", shown[^1]);
    }

    [Fact]
    public void What_waits_is_seen_although_somebody_before_it_has_failed()
    {
        Begin();
        isSlow = true;
        Get<ShowRewardsService>().ShowAndApplyRewards([RewardData.Create("Currency_Soft", 1)!], static () => throw new InvalidDataException());
        Get<ShowRewardsService>().ShowAndApplyRewards([RewardData.Create("Currency_Hard", 2)!]);
        Assert.Throws<InvalidDataException>(goOn!);
        Assert.Equal(["Soft1", "Hard2"], shown);
    }
}
