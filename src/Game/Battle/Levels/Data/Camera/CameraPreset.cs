namespace Brakkel.Battle.Levels;

public struct CameraPreset
{
    public float distance;
    /// <summary>The camera's tilt and field of view, in degrees.</summary>
    public float angle, fov;
}
