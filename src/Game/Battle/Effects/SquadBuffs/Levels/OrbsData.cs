namespace Brakkel.Battle.Effects;

/// How orbs circle.
public sealed class OrbsData
{
    public float Count;
    /// Degrees in a sixtieth of a second.
    public float Speed;
    public float Radius;
    /// In per cent of their hero's attack.
    public float Damage;
}
