using Brakkel.Engine;

namespace Brakkel.UI;

/// An amount of money.
public class UiViewCurrency : UiView
{
    [Bound] public Label TextAmount = null!;
    public Label? TextType;
    [Bound] public Image Icon = null!;
}
