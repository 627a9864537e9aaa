using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// <summary>Offers a chest for watching an advert. The player can also continue without it.</summary>
public class UiViewAdOfferChestInfo : UiViewCanvasGroup
{
    [Bound] public Image BonusChestIcon = null!;
    [Bound] public Button ShowAdButton = null!, ContinueButton = null!, CloseButton = null!;
    [Bound] public Label CurrencyAmount = null!, CardCount = null!;
    [Bound] public SceneObject CurrencyContainer = null!, CardContainer = null!;
    [Bound] public Label ChestTitle = null!;
    [Bound] public Dictionary<CardRarity, UiViewCardRarityAmount> CardsRarityAmounts = [];

    public sealed class Factory : ViewFactory<UiViewAdOfferChestInfo>;
}
