using Brakkel.Engine;
using Modules.General.Abstraction;
using Modules.Platform;

namespace Modules.Adverts;

/// <summary>Shows interstitials for the company's other games, and counts them because their number per day is limited.</summary>
public sealed class CrossPromoController : AdvertisingController<CrossPromoModuleImplementor>
{
    const string CountKey = "interstitialTimesShown", FirstKey = "interstitialFirstShown";
    const int SecondsOfDay = 86400;

    /// <summary>The number of interstitials shown since the current day began.</summary>
    public int CountInterstitialShownPerDay
    {
        get => CustomPlayerPrefs.GetInt(CountKey);
        set => CustomPlayerPrefs.SetInt(CountKey, value);
    }

    /// <summary>The time when the current day began, in Unix seconds, or -1. A day begins with its first advert.</summary>
    public int FirstInterstitialShownDataInSeconds
    {
        get => CustomPlayerPrefs.GetInt(FirstKey, -1);
        set => CustomPlayerPrefs.SetInt(FirstKey, value);
    }

    static int NowInSeconds => (int)new DateTimeOffset(Clock.Now).ToUnixTimeSeconds();

    public void UpdateInterstitialDailyData()
    {
        if (NowInSeconds - FirstInterstitialShownDataInSeconds > SecondsOfDay)
            CountInterstitialShownPerDay = 0;
    }

    public bool IsInterstitialAvailable(out AdvertisingServiceInfo<CrossPromoModuleImplementor>? serviceInfo)
    {
        UpdateInterstitialDailyData();
        return (serviceInfo = advertisingServiceInfos.Find(static info => info.controlledElement.IsInterstitialAvailable)) is not null;
    }

    public void ShowInterstitial(string adShowingPlacement, Action<AdActionResultType>? callback)
    {
        AdvertisingPlacement = adShowingPlacement;
        if (!IsInterstitialAvailable(out var serviceInfo) || IsShowing)
        {
            callback?.Invoke(AdActionResultType.NotAvailable);
            return;
        }
        advertisingResultCallback = callback;
        CountInterstitialShownPerDay++;
        IsShowing = true;
        serviceInfo!.controlledElement.ShowInterstitial();
    }

    public void SetSubscriptionPopupActive(bool isActive)
    {
        foreach (var info in advertisingServiceInfos)
            info.controlledElement.IsSubscriptionPopupActive = isActive;
    }

    protected override void AdvertisingService_OnAdShow(IAdvertisingService service, AdModule adModule, AdActionResultType result, int delay, string errorDescription, string adIdentifier)
    {
        base.AdvertisingService_OnAdShow(service, adModule, result, delay, errorDescription, adIdentifier);
        if (CountInterstitialShownPerDay == 1)
            FirstInterstitialShownDataInSeconds = NowInSeconds;
    }
}
