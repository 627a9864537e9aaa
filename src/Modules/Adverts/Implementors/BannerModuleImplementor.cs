using Modules.General.Abstraction;

namespace Modules.Adverts;

public abstract class BannerModuleImplementor(IAdvertisingService advertisingService) : EventAdsImplementor(advertisingService), IBanner
{
    public override AdModule AdModule => AdModule.Banner;
    public abstract bool IsBannerAvailable { get; set; }
    public abstract void ShowBanner(string placementName);
    public abstract void HideBanner();
}
