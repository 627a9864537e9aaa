using System.Numerics;

namespace Brakkel.Engine;

/// Bends what is built on the ground near a place, as if something had struck there. The room is one mesh, so there is one place at a time.
public static class Knock
{
    public static Vector3 Point { get; set; }
    public static Vector3 Way { get; set; }
    public static float Radius { get; set; } = 1;

    /// 0 for a room at rest; it may go below while things swing back.
    public static float Power { get; set; }

    internal static void Reset() => Power = 0;
}
