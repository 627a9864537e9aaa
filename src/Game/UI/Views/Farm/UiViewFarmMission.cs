using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A mission on the farm page, with its enemies and its rewards.</summary>
public class UiViewFarmMission : UiView
{
    [Bound] public Label Title = null!, Power = null!;
    [Bound] public Button BattleButton = null!;
    /// <summary>At most one of the two is visible.</summary>
    [Bound] public UiViewAutoBattle AutoBattle = null!, AutoBattleLocked = null!;
    [Bound] public Label Tickets = null!;
    [Bound] public UiViewCollection Rewards = null!;
    [Bound] public Label Competed = null!;
    [Bound] public CanvasGroup CanvasGroup = null!;
    [Bound] public UiViewCollection Attempts = null!, Factions = null!;
    [Bound] public UiViewGroupPower GroupPower = null!;
    public int Index;

    public void InitTooltip()
    {
        AutoBattle.InitTooltip();
        AutoBattleLocked.InitTooltip();
    }
}
