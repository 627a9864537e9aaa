namespace Brakkel.Meta;

/// <summary>The order in which services receive the saved data and are reset. Some of them need what others have received before.</summary>
static class SavedOrder
{
    static readonly string[] services =
    [
        "CardsDataService", "ChestDataService", "QuestsDataService", "FarmDataService", "EventModeDataService",
        "OfferService", "ShopOfferService", "HeroOfferService", "DailyDealsService", "LotteryService",
        "SkipChestTimeDataService", "BoosterService", "TriggerService", "PvPService", "PlayerStatsService",
        "CascadeEventDataService", "AdChestDataService", "BattlePassService", "AdManagerProvider", "IAPStatService", "DelayService",
    ];

    public static List<T> Sort<T>(IEnumerable<T> owners) where T : class => [.. owners.OrderBy(o => Place(o.GetType().Name))];

    static int Place(string service) => Array.IndexOf(services, service) is var place and >= 0
        ? place
        : throw new InvalidOperationException($"{service} keeps a part of the save record: give it a place in {nameof(SavedOrder)}.");
}
