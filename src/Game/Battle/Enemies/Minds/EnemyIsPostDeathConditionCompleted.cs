using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Succeeds when the enemy is dead and hasn't started its actions after death yet.</summary>
public sealed class EnemyIsPostDeathConditionCompleted : EnemyConditional
{
    SharedBool IsPostDeathConditionCompleted = null!;

    protected override TreeStatus Tick() => FailsWhile(!Enemy.IsEnemyDead && !Enemy.IsOverkilled || IsPostDeathConditionCompleted.Value);
}
