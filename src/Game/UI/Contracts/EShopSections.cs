namespace Brakkel.UI;

/// <summary>The section of the shop that is in view when the shop opens.</summary>
public enum EShopSections { None, Soft, Hard, Chest, DailyDeals, Offer, BattlePass, Subscription }
