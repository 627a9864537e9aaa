using Brakkel.Meta;

namespace Brakkel.UI;

/// <summary>The card that the card info popup shows, and what the player can do with it there.</summary>
public sealed class PopupCardInfoModel
{
    bool isViewForDisplayInfo;

    public string CardId { get; private init; } = "";
    public CurrencyVo? CurrencyVo { get; init; }
    public int CardCount { get; init; }
    public Action? OnBuyButtonClick { get; private init; }
    public bool IsViewForBuyCard { get; private init; }
    public bool ShouldHideControlButtons { get; private init; }
    public bool HideUpgrades => IsViewForBuyCard || isViewForDisplayInfo;

    PopupCardInfoModel() { }

    public static PopupCardInfoModel CreatePopupCardInfoWithUpgrade(string cardId) => new() { CardId = cardId };
    public static PopupCardInfoModel CreatePopupCardInfoWithControlButtons(string cardId) => new() { CardId = cardId, isViewForDisplayInfo = true };
    public static PopupCardInfoModel CreatePopupCardInfo(string cardId) => new() { CardId = cardId, isViewForDisplayInfo = true, ShouldHideControlButtons = true };

    public static PopupCardInfoModel CreatePopupToBuy(string cardId, CurrencyVo price, int cardCount, Action? onButtonClickCallback) =>
        new() { CardId = cardId, CurrencyVo = price, CardCount = cardCount, IsViewForBuyCard = true, OnBuyButtonClick = onButtonClickCallback };
}
