namespace Brakkel.Battle.Characters;

/// Nobody in fair health falls at one blow.
public sealed class LastChanceDamageFilter(HeroesData heroes) : IDamageFilter
{
    public void FilterDamage(int currentHealth, ref int damage)
    {
        if (damage >= currentHealth && currentHealth >= heroes.MinHpToFilterDamage)
            damage = currentHealth - heroes.LastChanceHp;
    }
}
