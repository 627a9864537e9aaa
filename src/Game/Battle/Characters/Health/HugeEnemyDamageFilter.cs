using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// <summary>Increases the damage of every hit on a large enemy.</summary>
public sealed class HugeEnemyDamageFilter(float damageMultiplier) : IDamageFilter
{
    public void FilterDamage(int currentHealth, ref int damage) => damage = Numbers.Round(damageMultiplier * damage);
}
