using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

public class EventDifficultyInfo
{
    /// Tickets a battle.
    [AtLeast(0)] public int Price;
    public float DifficultyMultiplier;
    /// Cups.
    public int Reward;
}
