using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// A chest and what may be in it; an advert opens it.
public class UiViewChestInfo : UiViewCanvasGroup
{
    [Bound] public Image BonusChestIcon = null!;
    [Bound] public Button ShowAdButton = null!, CloseButton = null!;
    [Bound] public Label CurrencyAmount = null!, CardCount = null!;
    [Bound] public SceneObject CurrencyContainer = null!, CardContainer = null!;
    [Bound] public Label ChestTitle = null!;
    [Bound] public Dictionary<CardRarity, UiViewCardRarityAmount> CardsRarityAmounts = [];

    public sealed class Factory : ViewFactory<UiViewChestInfo>;
}
