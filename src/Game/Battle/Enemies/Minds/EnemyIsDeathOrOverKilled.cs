using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// An enemy that can still be struck after its death goes on until that is over.
public sealed class EnemyIsDeathOrOverKilled : EnemyConditional
{
    protected override TreeStatus Tick() => FailsWhile(Enemy.IsEnemyDead || Enemy.IsOverkilled || Enemy.IsEnemyOverkilledWithOutAnimation);
}
