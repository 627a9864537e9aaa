using System.Numerics;

namespace Modules.DevMenu.V1;

/// <summary>The saved position, direction and projection of a camera.</summary>
public class CameraPreset
{
    public Vector3 position;
    /// <summary>In degrees around the x, y and z axes.</summary>
    public Vector3 rotation;
    public bool isOrthographic;
    /// <summary>Half the height of the picture for an orthographic camera, otherwise the vertical field of view in degrees.</summary>
    public float cameraSize;
    public string alias = "";
}
