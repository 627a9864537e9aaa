using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

/// <summary>The parameters of a farm level for a player who has reached a certain level of the campaign.</summary>
public class DifficultyParameters
{
    public float EnemyHealthMultiplier, EnemyAttackMultiplier;
    public int RecommendedPower;
    public List<RewardData> Rewards = [];
}
