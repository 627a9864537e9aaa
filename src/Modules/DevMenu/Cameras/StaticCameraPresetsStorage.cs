using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// <summary>All camera presets. Those that are added while the program runs are lost when it ends.</summary>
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
