namespace Brakkel.UI;

/// <summary>Implemented by views that can cover the battle, such as the pause menu. The battle's camera stands still behind them.</summary>
public interface ICoversBattle
{
    /// <summary>Whether the view covers the battle now. This is read when the view is shown and when it is hidden.</summary>
    bool CoversBattle => true;
}
