namespace Brakkel.UI;

/// For views in front of a battle: its camera rests behind them, the pause and the choice of spells.
public interface ICoversBattle
{
    /// Asked when the view comes and when it goes.
    bool CoversBattle => true;
}
