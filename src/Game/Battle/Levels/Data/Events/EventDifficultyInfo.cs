namespace Brakkel.Battle.Levels;

public class EventDifficultyInfo
{
    /// Tickets a battle.
    public int Price;
    public float DifficultyMultiplier;
    /// Cups.
    public int Reward;
}
