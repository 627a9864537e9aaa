using Brakkel.Ads;
using Brakkel.Analytics;
using Brakkel.Composition;
using Brakkel.Meta;
using Modules.General.Abstraction;
using Modules.Injection;

namespace Brakkel.UI;

/// An advert brings a chest that opens closer to its end.
public sealed class ChestForAdvert(
    IChestDataService chestDataService, SkipChestTimeDataService skipChestTimeDataService, AdManagerProvider adManager, IPopupWindowController popupWindowController,
    BrakkelAbTestModel abTestModel, SignalBus signalBus)
{
    const int SecondsInMinutes = 60;
    const string SkipTime = "skip_chest_time_reward_video";

    public int Minutes => abTestModel.SkipChestTimeInMinutes;

    public bool ShouldHideSkipAdButton(ChestInfo chest) =>
        skipChestTimeDataService.IsLimitReached() || chest.OpenTimeSeconds < DataHub.Instance.Chests.MinCountSecondsToShowSkipTimeButton;

    /// Calls back when the advert is over, whatever came of it.
    public void Watch(Guid guid, Action complete) => adManager.ShowAd(AdModule.RewardedVideo, SkipTime, result =>
    {
        if (result == AdActionResultType.Success)
            SkipChestTime(guid);
        else
            popupWindowController.ShowAdvertError(result);
        complete();
    });

    void SkipChestTime(Guid guid)
    {
        if (chestDataService.GetChestVoByGuid(guid) is not { } record || chestDataService.GetChestInfo(record.Id) is not { } chest)
            return;
        chestDataService.SkipChestTime(Minutes * SecondsInMinutes, guid);
        if (ShouldHideSkipAdButton(chest))
            skipChestTimeDataService.ReachLimit();
        signalBus.Fire<SignalSaveGame>();
    }
}
