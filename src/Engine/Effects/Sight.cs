using System.Numerics;

namespace Brakkel.Engine;

/// Tells what lies wholly outside of the picture, so that it does not use up room in the lists.
readonly struct Sight(in CameraView camera)
{
    readonly Matrix4x4 view = camera.View;
    /// One over the half width and height of the picture, at distance 1 or everywhere.
    readonly float wide = camera.Projection.M11, tall = camera.Projection.M22;
    readonly bool isPerspective = camera.Projection.M34 != 0;

    public bool Shows(Vector3 middle, float radius)
    {
        // Without a camera everything counts as seen.
        if (wide == 0 || tall == 0)
            return true;
        var at = Vector3.Transform(middle, view);
        float far = isPerspective ? at.Z + radius : 1;
        return far > 0 && (MathF.Abs(at.X) - radius) * wide < far && (MathF.Abs(at.Y) - radius) * tall < far;
    }
}
