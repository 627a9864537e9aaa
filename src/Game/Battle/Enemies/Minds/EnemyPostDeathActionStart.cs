using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Remembers that the enemy has started its actions after death.</summary>
public sealed class EnemyPostDeathActionStart : EnemyAction
{
    SharedBool IsPostDeathConditionCompleted = null!;

    protected override TreeStatus Tick()
    {
        IsPostDeathConditionCompleted.Value = true;
        return TreeStatus.Success;
    }
}
