using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// Notes that what the enemy does after its death has begun.
public sealed class EnemyPostDeathActionStart : EnemyAction
{
    SharedBool IsPostDeathConditionCompleted = null!;

    protected override TreeStatus Tick()
    {
        IsPostDeathConditionCompleted.Value = true;
        return TreeStatus.Success;
    }
}
