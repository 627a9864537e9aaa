using Modules.General.Abstraction;

namespace Modules.Adverts;

/// <summary>The base class for cross-promotion adverts. Their events are reported as those of interstitials.</summary>
public abstract class CrossPromoModuleImplementor(IAdvertisingService advertisingService) : EventAdsImplementor(advertisingService), ICrossPromo
{
    public override AdModule AdModule => AdModule.Interstitial;
    public abstract bool IsInterstitialAvailable { get; set; }
    public abstract bool IsSubscriptionPopupActive { get; set; }
    public abstract void ShowInterstitial();
}
