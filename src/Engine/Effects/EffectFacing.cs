namespace Brakkel.Engine;

/// <summary>The direction in which the pieces of an effect are turned.</summary>
public enum EffectFacing
{
    /// <summary>Towards the camera.</summary>
    Eye,
    /// <summary>Towards the camera, with the top pointing away from the effect's centre (Out) or along the flight (Way).</summary>
    Out, Way,
    /// <summary>Flat on the floor. The top of a single piece points ahead; those of several point away from the effect's centre.</summary>
    Floor,
    /// <summary>Tumbling in all directions.</summary>
    Free,
    /// <summary>Turned like the effect itself, and then by the layer's `tilt`.</summary>
    Set,
}
