namespace Brakkel.UI;

/// Where the shop opens.
public enum EShopSections { None, Soft, Hard, Chest, DailyDeals, Offer, BattlePass, Subscription }
