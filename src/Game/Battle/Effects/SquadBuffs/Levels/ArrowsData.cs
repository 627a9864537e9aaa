namespace Brakkel.Battle.Effects;

/// How bolts rain.
public sealed class ArrowsData
{
    /// In one volley.
    public float Count;
    public float Speed;
    /// In per cent of their hero's attack.
    public float Damage;
    /// Seconds from volley to volley.
    public float Delay;
    /// Seconds from arrow to arrow.
    public float ArrowDelay;
}
