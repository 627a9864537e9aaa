using Brakkel.Ads;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Modules.General.Abstraction;
using Modules.Injection;
using NSubstitute;
using R3;

namespace Brakkel.Tests;

public class AdManagerProviderTests : GameTest
{
    [Fact]
    public void Only_watched_adverts_are_remembered_and_before_the_asker_is_answered()
    {
        var now = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc);
        Clock.SetCalendar(() => now);
        var next = AdActionResultType.Success;
        var manager = Substitute.For<IAdvertisingManager>();
        manager.When(m => m.TryShowAdByModule(AdModule.RewardedVideo, "revive", Arg.Any<Action<AdActionResultType>>()))
            .Do(call => call.Arg<Action<AdActionResultType>>()(next));
        Core.Services.CreateServiceSingleton<IAdvertisingManager, IAdvertisingManager>(manager);
        var told = new List<string>();
        var signals = new SignalBus(null);
        Signals.DeclareProjectSignals(signals);
        var provider = new AdManagerProvider(signals, new ServicesHub());
        var save = new GameDataVo { AdVo = new() { PlacementShowCount = null! } };
        provider.SetLoadedData(save, true);
        provider.OnAdsWatched.Subscribe(module => told.Add($"{module}"));

        provider.ShowAd(AdModule.RewardedVideo, "revive", result => told.Add($"{result} {provider.GetPlacementShowCount("revive")}"));
        next = AdActionResultType.Skip;
        provider.ShowAd(AdModule.RewardedVideo, "revive", result => told.Add($"{result} {provider.GetPlacementShowCount("revive")}"));

        Assert.Equal(["RewardedVideo", "Success 1", "Skip 1"], told);
        Assert.Equal(Clock.Now, Assert.Single(save.AdVo!.PlacementShowCount["revive"]));
        Assert.Equal((0, 1), (provider.GetPlacementShowCountSinceDate("revive", Clock.Now), provider.GetPlacementShowCountSinceDate("revive", Clock.Now.AddTicks(-1))));
    }
}
