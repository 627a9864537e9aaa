using Modules.General.Abstraction;

namespace Modules.Adverts;

public abstract class RewardedVideoModuleImplementor(IAdvertisingService advertisingService) : EventAdsImplementor(advertisingService), IRewardedVideo
{
    public override AdModule AdModule => AdModule.RewardedVideo;
    public abstract bool IsVideoAvailable { get; set; }
    public abstract void ShowVideo(string placementName);
}
