using Modules.General.Abstraction;

namespace Modules.Adverts;

public sealed class AdvertisingEditorRewardedVideoModuleImplementor : RewardedVideoModuleImplementor, IAdsInitializer
{
    readonly AdvertisingEditorSettings settings;
    readonly SimulatedLoading loading;

    public AdvertisingEditorRewardedVideoModuleImplementor(IAdvertisingService service, AdvertisingEditorSettings settings) : base(service)
    {
        this.settings = settings;
        loading = new(this, settings.EditorRewardedVideoModuleSettings);
    }

    public override bool IsVideoAvailable { get; set; }

    public void Initialize() => loading.Begin();

    public override void ShowVideo(string placementName) =>
        AdvertisingEditorCanvas.Instance.ShowRewardedVideo(placementName, settings.EditorVideoSettings, settings.EditorRewardedVideoModuleSettings, Invoke_OnAdShow);

    public override void Invoke_OnAdRespond(int delay, AdActionResultType responseResultType, string errorDescription, string adIdentifier, string networkName)
    {
        IsVideoAvailable |= responseResultType == AdActionResultType.Success;
        base.Invoke_OnAdRespond(delay, responseResultType, errorDescription, adIdentifier, "");
    }

    /// <summary>Also marks the advert as unavailable, because it can't be shown again.</summary>
    public override void Invoke_OnAdShow(AdActionResultType responseResultType, int delay, string errorDescription, string adIdentifier)
    {
        IsVideoAvailable &= responseResultType != AdActionResultType.Success;
        base.Invoke_OnAdShow(responseResultType, delay, errorDescription, adIdentifier);
    }
}
