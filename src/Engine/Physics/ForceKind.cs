namespace Brakkel.Engine;

public enum ForceKind
{
    /// Pushes through one physics step; heavy things take it calmly.
    Steady,
    /// Adds to the speed at once, whatever the mass.
    VelocityChange,
}
