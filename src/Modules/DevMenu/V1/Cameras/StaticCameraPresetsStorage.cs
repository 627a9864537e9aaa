using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// All placements that were kept. What is added while the program runs lasts only as long.
public class StaticCameraPresetsStorage : DataAsset
{
    static StaticCameraPresetsStorage? instance;

    public List<CameraPreset> cameraPresets = [];

    public static StaticCameraPresetsStorage Instance
    {
        get
        {
            StaticState.Register(static () => instance = null);
            return instance ??= Assets.Load<StaticCameraPresetsStorage>(nameof(StaticCameraPresetsStorage)) ?? new();
        }
    }
}
