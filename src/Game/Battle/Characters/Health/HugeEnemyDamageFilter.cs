using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// Makes hits on a large enemy count for more.
public sealed class HugeEnemyDamageFilter(float damageMultiplier) : IDamageFilter
{
    public void FilterDamage(int currentHealth, ref int damage) => damage = Numbers.Round(damageMultiplier * damage);
}
