using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Tools.DevMenu;

public class UaCamera : IUaCamera
{
    readonly CameraPreset preset = DataHub.Instance.CameraData.DefaultPreset;

    public UaCamera() => (Distance, Angle, Fov) = (new(preset.distance), new(preset.angle), new(preset.fov));

    public LiveValue<float> Distance { get; }
    public LiveValue<float> Angle { get; }
    public LiveValue<float> Fov { get; }
    public LiveValue<float> Rotation { get; } = new();
    public LiveValue<float> OffsetX { get; } = new();
    public LiveValue<float> OffsetY { get; } = new();
    public LiveValue<float> OffsetZ { get; } = new();
    public LiveValue<bool> BackColorEnabled { get; } = new();
    public LiveValue<Color> BackColor { get; } = new(Color.Black);
}
