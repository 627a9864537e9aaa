using Brakkel.Engine;

namespace Brakkel.UI;

/// Money that comes as a card.
public class UiViewCurrencyCardItem : UiView
{
    [Bound] public Image Icon = null!;
    [Bound] public Label TextAmount = null!;
}
