using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// Succeeds for a dead enemy that has something left to do.
public sealed class EnemyIsPostDeathConditionCompleted : EnemyConditional
{
    SharedBool IsPostDeathConditionCompleted = null!;

    protected override TreeStatus Tick() => FailsWhile(!Enemy.IsEnemyDead && !Enemy.IsOverkilled || IsPostDeathConditionCompleted.Value);
}
