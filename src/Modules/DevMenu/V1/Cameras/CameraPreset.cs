using System.Numerics;

namespace Modules.DevMenu.V1;

/// Where a camera stood, and how it looked.
public class CameraPreset
{
    public Vector3 position;
    /// Degrees around x, y and z.
    public Vector3 rotation;
    public bool isOrthographic;
    /// Half the height of the picture, or the field of view.
    public float cameraSize;
    public string alias = "";
}
