using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Modules.Adverts;

public sealed class MaxInterstitialModuleImplementor : InterstitialModuleImplementor
{
    readonly ZqMaxSettings settings;
    readonly MaxAdLoader loader;

    public MaxInterstitialModuleImplementor(IAdvertisingService service, ZqMaxSettings settings) : base(service)
    {
        this.settings = settings;
        var ads = Sdk.Interstitials;
        ads.RevenuePaid += static (_, ad) => Log.Info($"---> Inter1 revenue paid {ad.Revenue}");
        loader = new(this, ads, Request);
        loader.FollowShows(ads);
        ads.Hidden += (unit, _) =>
        {
            loader.Load();
            Invoke_OnAdHide(AdActionResultType.Skip, "", unit);
        };
    }

    static IMaxSdk Sdk => ZqMaxManager.Sdk;

    public override bool IsInterstitialAvailable { get => loader.IsLoaded; set => loader.IsLoaded = value; }

    public void LoadInterstitial() => loader.Load();

    void Request()
    {
        Log.Info($"[MaxInterstitialModuleImplementor - LoadInterstitial] {settings.InterstitialId}");
        Sdk.LoadInterstitial(settings.InterstitialId);
        Invoke_OnAdRequested(settings.InterstitialId);
    }

    public override void ShowInterstitial(string placementName) => Sdk.ShowInterstitial(settings.InterstitialId, placementName);
}
