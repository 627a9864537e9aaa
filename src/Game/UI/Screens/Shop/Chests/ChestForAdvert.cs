using Brakkel.Ads;
using Brakkel.Analytics;
using Brakkel.Composition;
using Brakkel.Meta;
using Modules.General.Abstraction;
using Modules.Injection;

namespace Brakkel.UI;

/// <summary>Shortens the opening time of a chest when the player watches an advert.</summary>
public sealed class ChestForAdvert(
    IChestDataService chestDataService, SkipChestTimeDataService skipChestTimeDataService, AdManagerProvider adManager, IPopupWindowController popupWindowController,
    BrakkelAbTestModel abTestModel, SignalBus signalBus)
{
    const int SecondsInMinutes = 60;
    const string SkipTime = "skip_chest_time_reward_video";

    public int Minutes => abTestModel.SkipChestTimeInMinutes;

    public bool ShouldHideSkipAdButton(ChestInfo chest) =>
        skipChestTimeDataService.IsLimitReached() || chest.OpenTimeSeconds < DataHub.Instance.Chests.MinCountSecondsToShowSkipTimeButton;

    /// <summary>Shows the advert. Calls `complete` when it has ended, whether the player watched it to the end or not.</summary>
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
