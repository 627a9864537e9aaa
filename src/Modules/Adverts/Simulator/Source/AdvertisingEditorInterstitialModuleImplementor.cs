using Modules.General.Abstraction;

namespace Modules.Adverts;

public sealed class AdvertisingEditorInterstitialModuleImplementor : InterstitialModuleImplementor, IAdsInitializer
{
    readonly AdvertisingEditorSettings settings;
    readonly SimulatedLoading loading;

    public AdvertisingEditorInterstitialModuleImplementor(IAdvertisingService service, AdvertisingEditorSettings settings) : base(service)
    {
        this.settings = settings;
        loading = new(this, settings.EditorInterstitialModuleSettings);
    }

    public override bool IsInterstitialAvailable { get; set; }

    public void Initialize() => loading.Begin();

    public override void ShowInterstitial(string placementName) =>
        AdvertisingEditorCanvas.Instance.ShowInterstitial(placementName, settings.EditorVideoSettings, settings.EditorInterstitialModuleSettings, Invoke_OnAdShow);

    public override void Invoke_OnAdRespond(int delay, AdActionResultType responseResultType, string errorDescription, string adIdentifier, string networkName)
    {
        IsInterstitialAvailable |= responseResultType == AdActionResultType.Success;
        base.Invoke_OnAdRespond(delay, responseResultType, errorDescription, adIdentifier, "");
    }

    /// <summary>Also marks the advert as unavailable, because it can't be shown again.</summary>
    public override void Invoke_OnAdShow(AdActionResultType responseResultType, int delay, string errorDescription, string adIdentifier)
    {
        IsInterstitialAvailable &= responseResultType != AdActionResultType.Success;
        base.Invoke_OnAdShow(responseResultType, delay, errorDescription, adIdentifier);
    }
}
