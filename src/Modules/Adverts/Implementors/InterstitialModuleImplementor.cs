using Modules.General.Abstraction;

namespace Modules.Adverts;

public abstract class InterstitialModuleImplementor(IAdvertisingService advertisingService) : EventAdsImplementor(advertisingService), IInterstitial
{
    public override AdModule AdModule => AdModule.Interstitial;
    public abstract bool IsInterstitialAvailable { get; set; }
    public abstract void ShowInterstitial(string placementName);
}
