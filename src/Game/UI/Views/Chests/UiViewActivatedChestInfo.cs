using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// <summary>Shows what a chest in a slot can contain, and the ways to open it.</summary>
public class UiViewActivatedChestInfo : UiViewCanvasGroup
{
    [Bound] public Button ButtonCloseBg = null!, ButtonUnlock = null!;
    [Bound] public Label TextTitle = null!, TextCurrencyAmount = null!, TextCardsAmount = null!, TextTime = null!;
    [Bound] public SceneObject CurrencyContainer = null!, CardsContainer = null!, UnlockButton = null!, TimerContainer = null!;
    [Bound] public Image ChestIconContainer = null!;
    [Bound] public Button OpenForHardButton = null!, RewardAdButton = null!;
    [Bound] public Label OpenForHardPrice = null!, AdSkipTime = null!;
    [Bound] public Dictionary<CardRarity, UiViewCardRarityAmount> CardsRarityAmounts = [];

    public sealed class Factory : ViewFactory<UiViewActivatedChestInfo>;
}
