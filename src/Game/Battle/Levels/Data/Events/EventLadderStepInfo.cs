using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

/// <summary>A step on the way to an event's prizes. The higher the step, the stronger the enemies.</summary>
public class EventLadderStepInfo
{
    public int Cups;
    public int RecommendedPower = 100;
    public float EnemyHealthMultiplier = 1, EnemyAttackMultiplier = 1;
    public List<RewardData> Rewards = [];
}
