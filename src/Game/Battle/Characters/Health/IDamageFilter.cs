namespace Brakkel.Battle.Characters;

/// <summary>Changes the damage of a hit before it is taken off the character's health.</summary>
public interface IDamageFilter
{
    void FilterDamage(int currentHealth, ref int damage);
}
