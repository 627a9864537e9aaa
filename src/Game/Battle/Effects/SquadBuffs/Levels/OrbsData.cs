namespace Brakkel.Battle.Effects;

/// <summary>The values for the orbs of a <see cref="WitchSquadBuff"/>.</summary>
public sealed class OrbsData
{
    public float Count;
    /// <summary>The speed in degrees per sixtieth of a second.</summary>
    public float Speed;
    public float Radius;
    /// <summary>The damage of an orb, as a percentage of the attack of the hero that grants the buff.</summary>
    public float Damage;
}
