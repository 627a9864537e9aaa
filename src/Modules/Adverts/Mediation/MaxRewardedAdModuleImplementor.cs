using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Modules.Adverts;

/// <summary>Rewarded videos from the mediation. For the game, a video ends when its reward arrives, even if it is still on the screen.</summary>
public sealed class MaxRewardedAdModuleImplementor : RewardedVideoModuleImplementor
{
    readonly ZqMaxSettings settings;
    readonly MaxAdLoader loader;
    /// <summary>Whether the reward of the current video has arrived.</summary>
    bool isWatched;

    public MaxRewardedAdModuleImplementor(IAdvertisingService service, ZqMaxSettings settings) : base(service)
    {
        this.settings = settings;
        var ads = Sdk.RewardedAds;
        ads.RevenuePaid += static (_, ad) => Log.Info($"---> Rewarded1 revenue {ad.Revenue}");
        loader = new(this, ads, Request);
        loader.FollowShows(ads);
        ads.RewardReceived += (unit, _) =>
        {
            isWatched = true;
            Invoke_OnAdHide(AdActionResultType.Success, "", unit);
        };
        ads.Hidden += (unit, _) =>
        {
            loader.Load();
            if (!isWatched)
                Invoke_OnAdHide(AdActionResultType.Skip, "", unit);
        };
    }

    static IMaxSdk Sdk => ZqMaxManager.Sdk;

    public override bool IsVideoAvailable { get => loader.IsLoaded; set => loader.IsLoaded = value; }

    public void LoadRewardedAd() => loader.Load();

    void Request()
    {
        Sdk.LoadRewardedAd(settings.RewardedId);
        Invoke_OnAdRequested(settings.RewardedId);
    }

    public override void ShowVideo(string placementName)
    {
        Log.Info($"[MaxRewardedAdModuleImplementor - ShowVideo] {settings.RewardedId}");
        isWatched = false;
        Sdk.ShowRewardedAd(settings.RewardedId, placementName);
    }
}
