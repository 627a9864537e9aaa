using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

public class EventDifficultyInfo
{
    /// <summary>The price of a battle, in tickets.</summary>
    [AtLeast(0)] public int Price;
    public float DifficultyMultiplier;
    /// <summary>The number of cups that can be won in a battle.</summary>
    public int Reward;
}
