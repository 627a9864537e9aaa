using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Gives an enemy, or an interactive object in a room, the behaviour tree that controls it.</summary>
public sealed class EnemyStumpBehaviorSkill : ICharacterBehaviorSkill
{
    TreePlan? externalBehaviorTree;
    BehaviourTree? behaviorTree;

    public BehaviourTree? BehaviorTree => behaviorTree;

    public ICharacterBehaviorSkill Copy() => new EnemyStumpBehaviorSkill { externalBehaviorTree = externalBehaviorTree };

    public void Initialize(ICharacterManager characterManager)
    {
        if (externalBehaviorTree is null)
        {
            Log.Error("[EnemyStumpBehaviorSkill] Initialize error externalBehaviorTree is null");
            return;
        }
        behaviorTree = characterManager.Root.AddComponent<BehaviourTree>();
        (behaviorTree.Plan, behaviorTree.ResetsValuesOnRestart) = (externalBehaviorTree, true);
        behaviorTree.SetVariableValue("EnemyManager", characterManager as EnemyManager);
    }

    public void Dispose() { }
}
