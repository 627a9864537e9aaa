using Modules.General.Abstraction;

namespace Modules.Adverts;

public sealed class InterstitialController(IReadOnlyDictionary<AdModule, string> lastAdRequestErrors)
    : FullScreenController<InterstitialModuleImplementor>(AdModule.Interstitial, lastAdRequestErrors)
{
    public bool IsInterstitialAvailable(out AdvertisingServiceInfo<InterstitialModuleImplementor>? serviceInfo) => Find(out serviceInfo);
    public void ShowInterstitial(string adShowingPlacement, Action<AdActionResultType>? callback) => Show(adShowingPlacement, callback);
    public void HideInterstitial(Action<AdActionResultType>? callback) => RefuseToHide(callback, "HideInterstitial method for IInterstitial");

    protected override bool IsLoaded(InterstitialModuleImplementor module) => module.IsInterstitialAvailable;
    protected override void Show(InterstitialModuleImplementor module, string placement) => module.ShowInterstitial(placement);
}
