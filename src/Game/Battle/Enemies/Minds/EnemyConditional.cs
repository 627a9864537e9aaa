using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// A question about an enemy. It fails while what it is named after holds, so that a tree can go on "if" it does not.
public abstract class EnemyConditional : TreeTask
{
    protected SharedEnemyManagerClass EnemyManager = null!;

    protected EnemyManager Enemy => EnemyManager.Value;

    protected static TreeStatus FailsWhile(bool holds) => holds ? TreeStatus.Failure : TreeStatus.Success;
}
