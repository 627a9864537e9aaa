using System.Numerics;

namespace Brakkel.Engine;

/// Figures, blocks, clips and effects are written facing their viewer, with their left at +X. Our space has its right there:
/// what is read from those files is mirrored once, here.
public static class Mirror
{
    public static Vector3 Place(Vector3 written) => new(-written.X, written.Y, written.Z);

    /// Degrees around x, y and z.
    public static Vector3 Turn(Vector3 written) => new(written.X, -written.Y, -written.Z);
}
