namespace Brakkel.Battle.Characters;

/// A character's numbers. Its health changes nowhere else.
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
    /// No hit takes its health below a third.
    bool IsThirtyPercentInvincible { get; set; }
    int MaxHealth { get; }
    float DamageReduction { get; }

    void ChangeHealth(int value, bool isCritical, bool restore, DamageType damageType, bool IsImpale);
    void ChangeCurrentStats(Stats stats, bool areAdditive);
    void AddNewStatsSource(Stats stats, bool areAdditive, string source);
    void RemoveStatsBySource(string source, bool shouldRemoveCompletely);
    /// With what the running combo adds.
    int GetBaseDamage();
    /// Whether so much would kill it now.
    bool CheckDeadOnDamaged(int damage);
    /// Takes the place of the filter of the same kind.
    void ResetDamageFilter(IDamageFilter newDamageFilter);
}
