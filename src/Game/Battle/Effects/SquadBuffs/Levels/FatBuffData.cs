namespace Brakkel.Battle.Effects;

/// When a hurt squad hits harder, and how much.
public sealed class FatBuffData
{
    /// Of the squad's health; above it the bonus ends.
    public float HpPercent;
    /// Of each hero's attack.
    public float DamagePercent;
}
