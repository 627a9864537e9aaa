using System.Numerics;

namespace Brakkel.Engine;

/// Where the picture is taken from. The matrices are for left-handed spaces (z grows away from the viewer) and depths from -1 to 1.
public struct CameraView
{
    public Matrix4x4 View, Projection;
    public Vector3 Position, Forward;
    /// The point of the ground in the middle of the picture.
    public Vector3 Target;
    public float Near, Far;
}
