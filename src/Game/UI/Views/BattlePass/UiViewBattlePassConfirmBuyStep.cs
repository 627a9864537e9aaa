using Brakkel.Engine;

namespace Brakkel.UI;

/// Gems for the medals that the next step lacks.
public class UiViewBattlePassConfirmBuyStep : UiView
{
    [Bound] public Label Title = null!, Description = null!, StepPrice = null!;
    [Bound] public Button ExiteButton = null!, ConfirmBuy = null!;
}
