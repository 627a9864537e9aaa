using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// A chest of the shop: what may be in it, and what it costs.
public class UiViewShopChestConfirm : UiViewCanvasGroup
{
    [Bound] public Label TextTtle = null!;
    [Bound] public Image Icon = null!;
    [Bound] public UiViewCurrency Currency = null!, CurrencyBuyPrice = null!;
    /// How many cards there are altogether.
    [Bound] public UiViewCurrencyCardItem CurrencyCard = null!;
    [Bound] public SceneObject CurrencyContainer = null!, CardsContainer = null!;
    [Bound] public Button ButtonClose = null!, ButtonBuy = null!;
    [Bound] public Dictionary<CardRarity, UiViewCardRarityAmount> CardsRarityAmounts = [];

    public sealed class Factory : ViewFactory<UiViewShopChestConfirm>;
}
