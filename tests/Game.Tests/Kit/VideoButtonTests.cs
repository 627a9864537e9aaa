using Modules.General.Abstraction;
using Modules.Tarnlet.RVButtons;
using NSubstitute;
using static Modules.General.Abstraction.AdActionResultType;

namespace Brakkel.Tests.Kit;

public class VideoButtonTests : KitTest
{
    readonly IAdvertisingManager adverts;
    readonly List<AdActionResultType> results = [];
    AdActionResultType answer = NotAvailable;

    public VideoButtonTests()
    {
        adverts = Serve<IAdvertisingManager>();
        adverts.When(a => a.TryShowAdByModule(AdModule.RewardedVideo, "gems", Arg.Any<Action<AdActionResultType>>())).Do(call => call.Arg<Action<AdActionResultType>>()(answer));
        adverts.GetPlacementSettings("gems").Returns(new RewardedVideoPlacementSettings { reward = 50 });
        adverts.GetPlacementSettings("gift").Returns(new RewardedVideoPlacementSettings { reward = 20, showAdsState = RewardedVideoShowingAdsState.FreeReward });
    }

    T OpenButton<T>(string item, string placement) where T : SingleRewardedVideoButton
    {
        var button = Open<T>(item);
        button.Initialize(placement);
        button.OnRewardedVideoShown += results.Add;
        return button;
    }

    [Fact]
    public void A_button_counts_down_and_starts_the_advert_when_there_is_one()
    {
        var button = OpenButton<RewardedVideoAdvertisingButton>("watch-button", "gems");
        Press(button, "rewardButton");
        Assert.Equal("9", Text(button, "counter"));
        Assert.Equal((true, false), (Line(button, "advertisingLoaderComponent").IsActive, Line(button, "videoImageComponent").IsActive));
        Run(5.5);
        Assert.Equal("4", Text(button, "counter"));
        Run(5);
        Assert.False(Line(button, "counter").IsActive);
        Assert.Equal([NotAvailable], results);

        answer = Success;
        adverts.IsAdModuleByPlacementAvailable(AdModule.RewardedVideo, "gems").Returns(true);
        Run(0.1);
        Assert.Equal([NotAvailable, Success], results);
        Assert.Equal((false, true, ""), (Line(button, "advertisingLoaderComponent").IsActive, Line(button, "counter").IsActive, Text(button, "counter")));
    }

    [Fact]
    public void Nobody_waits_for_adverts_without_a_network()
    {
        answer = NoInternet;
        var button = OpenButton<RewardedVideoAdvertisingButton>("watch-button", "gems");
        Press(button, "rewardButton");
        Assert.True(Line(button, "videoImageComponent").IsActive);
        Run(0.1);
        Assert.Equal([NoInternet], results);
    }

    [Fact]
    public void A_placement_may_give_its_reward_for_nothing()
    {
        var button = OpenButton<RewardVideoButtonWithChoices>("watch-or-skip", "gift");
        var given = new List<(RewardedVideoShowingAdsState, AdActionResultType, float)>();
        button.OnRewardedVideoButtonShow += (state, result, reward) => given.Add((state, result, reward));
        Assert.Equal((true, false, false), (Line(button, "freeRewardButtonComponent").IsActive, Line(button, "rewardButtonComponent").IsActive, Line(button, "secondaryButtonComponent").IsActive));
        Press(button, "freeRewardButton");
        Assert.Equal([(RewardedVideoShowingAdsState.FreeReward, Success, 20)], given);
        Assert.Empty(results);
    }
}
