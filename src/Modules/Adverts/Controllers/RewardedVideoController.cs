using Modules.General.Abstraction;

namespace Modules.Adverts;

public sealed class RewardedVideoController(IReadOnlyDictionary<AdModule, string> lastAdRequestErrors)
    : FullScreenController<RewardedVideoModuleImplementor>(AdModule.RewardedVideo, lastAdRequestErrors)
{
    public bool IsRewardedVideoAvailable(out AdvertisingServiceInfo<RewardedVideoModuleImplementor>? serviceInfo) => Find(out serviceInfo);
    public void ShowVideo(string adShowingPlacement, Action<AdActionResultType>? callback) => Show(adShowingPlacement, callback);
    public void HideRewardedVideo(Action<AdActionResultType>? callback) => RefuseToHide(callback, "HideRewardedVideo method for IRewardedVideo");

    protected override bool IsLoaded(RewardedVideoModuleImplementor module) => module.IsVideoAvailable;
    protected override void Show(RewardedVideoModuleImplementor module, string placement) => module.ShowVideo(placement);
}
