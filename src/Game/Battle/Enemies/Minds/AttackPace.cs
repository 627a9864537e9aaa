using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// When an attack task may strike again. All tasks of a tree share one timer, which counts the seconds since the last attack;
/// the first wait is the enemy kind's own, once in the life of the tree.
struct AttackPace
{
    bool hasAttacked;
    float attackTime;

    public void Update(float attackTime) => this.attackTime = attackTime;

    public readonly bool IsReady(SharedFloat timer, EnemyInfo info) => timer.Value >= attackTime * (hasAttacked ? 1 : info.FirstAttackTimerMultiplier);

    public void Restart(SharedFloat timer, float attackTime)
    {
        timer.Value = 0;
        (hasAttacked, this.attackTime) = (true, attackTime);
    }
}
