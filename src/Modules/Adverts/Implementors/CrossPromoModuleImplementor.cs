using Modules.General.Abstraction;

namespace Modules.Adverts;

/// It tells of its adverts as of interstitials.
public abstract class CrossPromoModuleImplementor(IAdvertisingService advertisingService) : EventAdsImplementor(advertisingService), ICrossPromo
{
    public override AdModule AdModule => AdModule.Interstitial;
    public abstract bool IsInterstitialAvailable { get; set; }
    public abstract bool IsSubscriptionPopupActive { get; set; }
    public abstract void ShowInterstitial();
}
