namespace Brakkel.Engine;

public enum ForceKind
{
    /// <summary>A force that acts for one physics step. The heavier the body, the less it changes speed.</summary>
    Steady,
    /// <summary>A change of speed that is applied at once, regardless of the mass.</summary>
    VelocityChange,
}
