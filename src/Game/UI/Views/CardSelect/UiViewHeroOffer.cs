using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A hero that is sold for real money, below the heroes to choose from.</summary>
public class UiViewHeroOffer : Component
{
    [Bound] public Image HeroIcon = null!;
    [Bound] public Button BuyButton = null!;
    [Bound] public Label PriceWithOutDiscount = null!, Price = null!, Discount = null!, TimerText = null!;
}
