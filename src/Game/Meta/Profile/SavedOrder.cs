namespace Brakkel.Meta;

/// In which order the services receive the save record, and start afresh: some look at what another has taken before.
static class SavedOrder
{
    static readonly string[] services =
    [
        "CardsDataService", "ChestDataService", "QuestsDataService", "FarmDataService", "EventModeDataService",
        "OfferService", "ShopOfferService", "HeroOfferService", "DailyDealsService", "LotteryService",
        "SkipChestTimeDataService", "BoosterService", "TriggerService", "PvPService", "PlayerStatsService",
        "CascadeEventDataService", "AdChestDataService", "BattlePassService", "AdManagerProvider", "IAPStatService", "DelayService",
    ];

    /// What is not named here comes last.
    public static List<T> Sort<T>(IEnumerable<T> owners) where T : class =>
        [.. owners.OrderBy(o => Array.IndexOf(services, o.GetType().Name) is var place and >= 0 ? place : services.Length)];
}
