using System.Numerics;

namespace Brakkel.Engine;

/// Every random number of the game. From the same seed come the same numbers, and with the same inputs the same battle.
/// What only pleases the eye draws from a <see cref="Lots"/> of its own, so that a battle without a window runs the same way.
public static class Luck
{
    static readonly Lots lots = new(Random.Shared.NextInt64());

    public static void Seed(long seed) => lots.Seed(seed);

    /// From 0 to 1, both included.
    public static float Value => lots.Value;

    /// Both ends included.
    public static float Range(float from, float to) => lots.Range(from, to);

    /// The upper end is never drawn. An empty range gives its start.
    public static int Range(int from, int to) => lots.Range(from, to);

    /// A point of the disc, or ball, of radius 1 around zero; each place is as likely as another.
    public static Vector2 InsideUnitCircle => lots.InsideUnitCircle;
    public static Vector3 InsideUnitSphere => lots.InsideUnitSphere;

    /// A way, of length 1.
    public static Vector3 OnUnitSphere => lots.OnUnitSphere;

    public static Quaternion Rotation => lots.Rotation;
}
