namespace Brakkel.Battle.Characters;

/// <summary>Holds a character's stats. All changes of its health go through here.</summary>
public interface IStatsHandler
{
    Stats CurrentStats { get; }
    int AttackDamage { get; }
    int Health { get; }
    bool IsDead { get; }
    float AttackSpeed { get; }
    float MovementSpeed { get; }
    float CritChance { get; }
    float CritAttack { get; }
    bool IsInvincible { get; set; }
    /// <summary>Whether the hero ignores hits that would take its health below a third.</summary>
    bool IsThirtyPercentInvincible { get; set; }
    int MaxHealth { get; }
    float DamageReduction { get; }

    void ChangeHealth(int value, bool isCritical, bool restore, DamageType damageType, bool IsImpale);
    void ChangeCurrentStats(Stats stats, bool areAdditive);
    void AddNewStatsSource(Stats stats, bool areAdditive, string source);
    void RemoveStatsBySource(string source, bool shouldRemoveCompletely);
    /// <summary>Returns the damage of the character's attacks, including the bonus of the current combo.</summary>
    int GetBaseDamage();
    /// <summary>Returns whether this damage would kill the character now.</summary>
    bool CheckDeadOnDamaged(int damage);
    /// <summary>Adds a damage filter, replacing one of the same type.</summary>
    void ResetDamageFilter(IDamageFilter newDamageFilter);
}
