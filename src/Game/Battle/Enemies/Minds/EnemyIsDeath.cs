using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

public sealed class EnemyIsDeath : EnemyConditional
{
    protected override TreeStatus Tick() => FailsWhile(Enemy.StatsHandler.IsDead);
}
