using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>An amount of a currency, with its icon.</summary>
public class UiViewCurrency : UiView
{
    [Bound] public Label TextAmount = null!;
    public Label? TextType;
    [Bound] public Image Icon = null!;
}
