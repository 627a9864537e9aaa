namespace Brakkel.UI;

/// <summary>Controls the battle pass panel on the map.</summary>
public interface IBattlePassPanel
{
    void ShowPanel(UiViewBattlePassMainMenuPanel view);
}
