using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// <summary>Offers a small reward for watching an advert. The sheet for a card lies in front of the one for coins or gems.</summary>
public class UiViewAdOfferConfirmWatch : UiViewCanvasGroup
{
    [Bound] public Button CloseButton = null!, WatchButton = null!;
    [Bound] public ShopSlotCardItem ShopSlotCardItem = null!;
    [Bound] public Image CurrencyPackIcon = null!;
    [Bound] public Label PackCount = null!;
    [Bound] public SceneObject PackContainer = null!;
    [Bound] public Button CardInfoButton = null!;

    public void ShowCard(ICard card, int count, string shardsPrefix, string rarityText)
    {
        ShopSlotCardItem.SetCard(card, count, shardsPrefix);
        PackContainer.IsActive = false;
        CardInfoButton.IsOn = true;
    }

    public void ShowSoftReward(Sprite? icon, int amount)
    {
        PackCount.Text = $"{amount}";
        ShopSlotCardItem.SceneObject.IsActive = false;
    }

    public sealed class Factory : ViewFactory<UiViewAdOfferConfirmWatch>;
}
