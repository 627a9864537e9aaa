namespace Brakkel.Battle.Effects;

/// <summary>The values for the arrows of a <see cref="CrossbowSquadBuff"/>.</summary>
public sealed class ArrowsData
{
    /// <summary>The number of arrows per volley.</summary>
    public float Count;
    public float Speed;
    /// <summary>The damage of an arrow, as a percentage of the attack of the hero that grants the buff.</summary>
    public float Damage;
    /// <summary>The seconds between two volleys.</summary>
    public float Delay;
    /// <summary>The seconds between two arrows of a volley.</summary>
    public float ArrowDelay;
}
