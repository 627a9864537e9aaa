namespace Brakkel.Battle.Levels;

public struct CameraPreset
{
    public float distance;
    /// Degrees.
    public float angle, fov;
}
