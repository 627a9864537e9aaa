using Modules.General.Abstraction;

namespace Brakkel.Analytics;

/// The game's own tunable values. They are filled while the program starts: read them where they are used, and keep no copy.
public class BrakkelAbTestModel : IAbTestData
{
    public bool IsSpellsDisabled;
    /// What one advert takes off a chest's time.
    public int SkipChestTimeInMinutes = 60;
    /// How many such adverts a day.
    public int CountShowInDay = 6;
    public bool IsSubscriptionAvailable;
    public List<string> DisabledOffers = [];
    /// Whether the delays below, in minutes, replace those of the configuration.
    public bool OverrideIntDelaysByAbTestValues;
    public int InterstitialPayersDelay = 10;
    public int InterstitialRewardedAdsDelay = 6;
    public int InterstitialPurchaseDelay = 15;
    public int InterstitialDefaultDelay = 3;
    public int InterstitialStartDelay = 7;
    public bool IsFacebookAnalyticsEnabled = true;
}
