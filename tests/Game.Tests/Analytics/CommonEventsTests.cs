using Modules.Analytics;
using Modules.General.Abstraction;
using NSubstitute;

namespace Brakkel.Tests;

public class CommonEventsTests : GameTest
{
    readonly IAnalyticsManager manager = Substitute.For<IAnalyticsManager>();
    readonly List<string> sent = [];

    public CommonEventsTests()
    {
        manager.When(m => m.SendEvent(Arg.Any<string>(), Arg.Any<Dictionary<string, string>?>()))
            .Do(call => sent.Add($"{call[0]} {string.Join(' ', call.Arg<Dictionary<string, string>>().Select(p => p.Key + "=" + p.Value))}"));
        Core.Services.CreateServiceSingleton<IAnalyticsManager, IAnalyticsManager>(manager);
    }

    [Fact]
    public void Only_round_numbers_of_matches_are_told()
    {
        for (int level = 0; level <= 300; level++)
            CommonEvents.SendMatchesCount(level);
        int[] milestones = [1, 3, 7, 10, 15, 20, .. Enumerable.Range(3, 18).Select(n => n * 10)];
        Assert.Equal(milestones.Select(n => $"matches_count count={n}"), sent);
    }

    [Fact]
    public void Earnings_are_told_by_full_thousands()
    {
        foreach (int amount in (int[])[999, 1, 2500, 100])
            CommonEvents.SendEarnedSoftCurrency(amount);
        CommonEvents.SendSpentSoftCurrency(1000);
        Assert.Equal(["earned_soft_currency amount=1000", "earned_soft_currency amount=3000", "spent_soft_currency amount=1000"], sent);
    }

    [Fact]
    public void Adverts_are_counted_by_form_and_together()
    {
        AdModule[] shown = [AdModule.Interstitial, AdModule.Banner, .. Enumerable.Repeat(AdModule.RewardedVideo, 4), .. Enumerable.Repeat(AdModule.Interstitial, 4)];
        foreach (var form in shown)
            CommonEvents.SendAdShowOptimizationEvent(form);
        Assert.Equal(
        [
            "interstitials_shown count=1", "interstitials_and_rewarded_shown count=1", "rewarded_shown count=1",
            "interstitials_and_rewarded_shown count=5", "interstitials_shown count=5",
        ], sent);
    }

    [Fact]
    public void A_level_s_events_carry_their_session_and_only_what_is_known()
    {
        CommonEvents.SendLevelStart(4);
        CommonEvents.SendSessionStart();
        string session = sent[1]["session_start session_id=".Length..];
        CommonEvents.SendLevelFinish(4, 61, CommonEvents.LevelResult.Exit, "meadow", new Dictionary<string, string> { ["deck"] = "2" });
        CommonEvents.SendSubLevelFinish(4, 3, 20, CommonEvents.LevelResult.Complete, "");
        Assert.Equal("level_start level_number=4 session_id=", sent[0]);
        Assert.NotEmpty(session);
        Assert.Equal($"level_finish level_number=4 time=61 status=Exit session_id={session} level_id=meadow deck=2", sent[2]);
        Assert.Equal($"sublevel_finish sublevel_number=3 time=20 status=Complete level_number=4 session_id={session}", sent[3]);
    }

    [Theory]
    [InlineData(0, """{"network_name":"north","max_ad_unit_id":"u1"}""", "north")]
    [InlineData(1, "no json", "")]
    [InlineData(1.5f, """{"network_name":"north"}""", null)]
    [InlineData(float.NaN, "{}", null)]
    public void A_revenue_that_can_be_true_counts_as_earned(float revenue, string json, string? network)
    {
        CommonEvents.SendImpressionData("max", json, "u1", revenue);
        manager.Received(1).SendImpressionEvent("af_max_ilrd_revenue", json, "u1", revenue, "");
        manager.Received(network is null ? 0 : 1).SendConversionEvent("ad_impression",
            Arg.Is<Dictionary<string, object>>(p => network!.Equals(p["ad_source"]) && revenue.Equals(p["value"]) && "".Equals(p["placement"])));
    }
}
