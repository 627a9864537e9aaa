using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Modules.Adverts;

public sealed class MaxBannerModuleImplementor : BannerModuleImplementor
{
    readonly ZqMaxSettings settings;
    readonly MaxAdLoader loader;

    public MaxBannerModuleImplementor(IAdvertisingService service, ZqMaxSettings settings) : base(service)
    {
        this.settings = settings;
        loader = new(this, Sdk.Banners, Create);
    }

    static IMaxSdk Sdk => ZqMaxManager.Sdk;

    public override bool IsBannerAvailable { get => loader.IsLoaded; set => loader.IsLoaded = value; }

    int BannerWidth => Sdk.IsTablet ? settings.TabletBannerWidth : settings.PhoneBannerWidth;

    public void LoadBanner() => loader.Load();

    void Create()
    {
        Log.Info($"[MaxBannerModuleImplementor - LoadBanner] {settings.BannerId}");
        if (BannerWidth > 0)
            Sdk.SetBannerWidth(settings.BannerId, BannerWidth);
        Set("adaptive_banner", settings.EnableAdaptiveBanners);
        Set("force_banner", settings.ForceBanners);
        Set("should_stop_auto_refresh_on_ad_expand", settings.ShouldStopAutoRefreshOnAdExpand);
        Sdk.CreateBanner(settings.BannerId, settings.BannerPosition);

        void Set(string key, bool value) => Sdk.SetBannerExtraParameter(settings.BannerId, key, value ? "true" : "false");
    }

    public override void ShowBanner(string placementName)
    {
        Sdk.ShowBanner(settings.BannerId);
        Invoke_OnAdShow(AdActionResultType.Success, loader.ShowDelay, "", settings.BannerId);
    }

    public override void HideBanner()
    {
        Sdk.HideBanner(settings.BannerId);
        Invoke_OnAdHide(AdActionResultType.Success, "", settings.BannerId);
    }
}
