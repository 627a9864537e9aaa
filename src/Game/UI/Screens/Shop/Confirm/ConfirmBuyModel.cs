using Brakkel.Commerce;

namespace Brakkel.UI;

/// <summary>A daily deal or a pack of coins that the player has selected, and the action that buys it.</summary>
public sealed class ConfirmBuyModel
{
    Action buyButtonClick = null!;
    DailyDealsCardDataVo? card;
    SoftShopItemInfo? shopItemInfo;

    public Action OnBuyButtonClick => buyButtonClick;
    public DailyDealsCardDataVo? Card => card;
    public SoftShopItemInfo? ShopItemInfo => shopItemInfo;
    public bool IsCard => card is not null;
    public bool IsCurrency => shopItemInfo is not null;

    public static ConfirmBuyModel CreateCardConfirmBuyModel(DailyDealsCardDataVo card, Action buy) => new() { card = card, buyButtonClick = buy };
    public static ConfirmBuyModel CreateSoftConfirmBuyModel(SoftShopItemInfo pack, Action buy) => new() { shopItemInfo = pack, buyButtonClick = buy };
}
