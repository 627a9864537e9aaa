namespace Brakkel.UI;

/// Drives the season's panel on the map.
public interface IBattlePassPanel
{
    void ShowPanel(UiViewBattlePassMainMenuPanel view);
}
