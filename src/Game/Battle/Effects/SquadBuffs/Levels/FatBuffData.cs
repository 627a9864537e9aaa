namespace Brakkel.Battle.Effects;

/// <summary>The values of a <see cref="FatmanSquadBuff"/>.</summary>
public sealed class FatBuffData
{
    /// <summary>The heroes receive the bonus while the squad's health is at or below this percentage.</summary>
    public float HpPercent;
    /// <summary>The bonus, as a percentage of each hero's attack.</summary>
    public float DamagePercent;
}
