using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>One reward of a level: a currency, a chest or a card.</summary>
public sealed class UiViewRewardSlotItem : UiView
{
    [Bound] public Image ImageBaseBg = null!, ImageEpicBg = null!, ImageIconCard = null!, ImageCardRarity = null!, ImageIconChest = null!;
    [Bound] public SceneObject ChestContainer = null!;
    [Bound] public Image ImageIconCurrency = null!;
    [Bound] public Label TextAmount = null!;
    [Bound] public SceneObject CurrencyFrame = null!;

    /// <summary>Shows the reward. `picture` must be one of the three icon images of this slot.</summary>
    public void Show(Image picture, Sprite? icon, string amount)
    {
        foreach (var other in (Image[])[ImageIconCard, ImageIconChest, ImageIconCurrency])
            other.SceneObject.IsActive = other == picture;
        (ChestContainer.IsActive, CurrencyFrame.IsActive) = (picture == ImageIconChest, picture == ImageIconCurrency);
        (picture.Sprite, TextAmount.Text) = (icon, amount);
    }
}
