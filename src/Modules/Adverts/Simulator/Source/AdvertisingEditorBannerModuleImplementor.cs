using Modules.General.Abstraction;

namespace Modules.Adverts;

public sealed class AdvertisingEditorBannerModuleImplementor : BannerModuleImplementor, IAdsInitializer
{
    readonly AdvertisingEditorSettings settings;
    readonly SimulatedLoading loading;

    public AdvertisingEditorBannerModuleImplementor(IAdvertisingService service, AdvertisingEditorSettings settings) : base(service)
    {
        this.settings = settings;
        loading = new(this, settings.EditorBannerSettings);
    }

    public override bool IsBannerAvailable { get; set; }

    public void Initialize() => loading.Begin();

    public override void ShowBanner(string placementName) =>
        AdvertisingEditorCanvas.Instance.ShowBanner(placementName, settings.EditorBannerSettings, Invoke_OnAdShow);

    public override void HideBanner() => AdvertisingEditorCanvas.Instance.HideAdView(AdModule.Banner, AdActionResultType.Success);

    public override void Invoke_OnAdRespond(int delay, AdActionResultType responseResultType, string errorDescription, string adIdentifier, string networkName)
    {
        IsBannerAvailable |= responseResultType == AdActionResultType.Success;
        base.Invoke_OnAdRespond(delay, responseResultType, errorDescription, adIdentifier, "");
    }

    /// <summary>Also marks the advert as unavailable, because it can't be shown again.</summary>
    public override void Invoke_OnAdShow(AdActionResultType responseResultType, int delay, string errorDescription, string adIdentifier)
    {
        IsBannerAvailable &= responseResultType != AdActionResultType.Success;
        base.Invoke_OnAdShow(responseResultType, delay, errorDescription, adIdentifier);
    }
}
