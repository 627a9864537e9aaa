using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>An amount of a currency that is shown like a card.</summary>
public class UiViewCurrencyCardItem : UiView
{
    [Bound] public Image Icon = null!;
    [Bound] public Label TextAmount = null!;
}
