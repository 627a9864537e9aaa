using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Warns the player that the squad is too weak for a level.</summary>
public class UiViewPopupUpgradeHero : UiViewCanvasGroup
{
    [Bound] public Button BattleButton = null!, GoToUpgrade = null!, CloseButton = null!;
    [Bound] Label powerUpgrade = null!;

    public void SetGroupPowerNeed(int currentPower, int recommendedPower) => powerUpgrade.Text = $"{currentPower}/{recommendedPower}";

    public sealed class Factory : ViewFactory<UiViewPopupUpgradeHero>;
}
