namespace Brakkel.Battle.Characters;

/// <summary>Weakens a lethal hit, so that a hero with enough health survives it.</summary>
public sealed class LastChanceDamageFilter(HeroesData heroes) : IDamageFilter
{
    public void FilterDamage(int currentHealth, ref int damage)
    {
        if (damage >= currentHealth && currentHealth >= heroes.MinHpToFilterDamage)
            damage = currentHealth - heroes.LastChanceHp;
    }
}
