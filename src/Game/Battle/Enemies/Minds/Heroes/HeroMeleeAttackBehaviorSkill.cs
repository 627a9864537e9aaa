using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Gives a melee hero the behaviour tree that lets it leave the squad to attack its target, and then return.</summary>
public sealed class HeroMeleeAttackBehaviorSkill : ICharacterBehaviorSkill
{
    TreePlan? externalBehaviorTree;
    float distanceAttackRange = 5;
    float percentIncrementDistanceAttack = 10;
    /// <summary>The factor for the hero's speed on the way to its target and on the way back, by the share of the way it has covered.</summary>
    Curve speedAttackCurve = new();
    float delayBeforeSwitchAttackMode = 0.5f;
    float distanceLimitToGroup = 3;
    BehaviourTree? behaviorTree;

    public BehaviourTree? BehaviorTree => behaviorTree;

    public ICharacterBehaviorSkill Copy()
    {
        var copy = (HeroMeleeAttackBehaviorSkill)MemberwiseClone();
        copy.behaviorTree = null;
        return copy;
    }

    public void Initialize(ICharacterManager characterManager)
    {
        if (externalBehaviorTree is null)
        {
            Log.Error("[HeroMeleeAttackBehaviorSkill] Initialize error externalBehaviorTree is null");
            return;
        }
        behaviorTree = characterManager.Root.AddComponent<BehaviourTree>();
        behaviorTree.Plan = externalBehaviorTree;
        behaviorTree.SetVariableValue("HeroManager", characterManager as HeroManager);
        behaviorTree.SetVariableValue("DistanceSwitchAttackMode", characterManager.CharacterInfo.AttackRadius);
        behaviorTree.SetVariableValue("PercentIncrementDistanceAttack", percentIncrementDistanceAttack);
        behaviorTree.SetVariableValue("DistanceAttackRange", distanceAttackRange);
        behaviorTree.SetVariableValue("SpeedAttackCurve", speedAttackCurve);
        behaviorTree.SetVariableValue("DelayBeforeSwitchAttackMode", delayBeforeSwitchAttackMode);
        behaviorTree.SetVariableValue("DistanceLimitToGroup", distanceLimitToGroup);
    }

    public void Dispose() { }
}
