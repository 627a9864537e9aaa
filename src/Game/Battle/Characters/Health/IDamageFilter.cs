namespace Brakkel.Battle.Characters;

/// Changes a hit before it reaches the health.
public interface IDamageFilter
{
    void FilterDamage(int currentHealth, ref int damage);
}
