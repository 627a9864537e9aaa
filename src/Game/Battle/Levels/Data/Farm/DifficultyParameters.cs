using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

/// A level of the farm, for a player who has come so far in the campaign.
public class DifficultyParameters
{
    public float EnemyHealthMultiplier, EnemyAttackMultiplier;
    public int RecommendedPower;
    public List<RewardData> Rewards = [];
}
