using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Modules.DevMenu;
using R3;

namespace Brakkel.Tools.DevMenu;

public class UaCamera : IUaCamera, IWidgetsCreator
{
    const float PanelOpacity = 0.9f;

    readonly CameraData data = DataHub.Instance.CameraData;

    public UaCamera()
    {
        var preset = data.DefaultPreset;
        (Distance, Angle, Fov) = (new(preset.distance), new(preset.angle), new(preset.fov));
    }

    public LiveValue<float> Distance { get; }
    public LiveValue<float> Angle { get; }
    public LiveValue<float> Fov { get; }
    public LiveValue<float> Rotation { get; } = new();
    public LiveValue<float> OffsetX { get; } = new();
    public LiveValue<float> OffsetY { get; } = new();
    public LiveValue<float> OffsetZ { get; } = new();
    public LiveValue<bool> BackColorEnabled { get; } = new();
    public LiveValue<Color> BackColor { get; } = new(Color.Black);

    public void CreateWidgets(DevContent devContent, int tabIndex)
    {
        devContent.defaultTabIndex = tabIndex;
        devContent.AddHeading("КАМЕРА");
        CameraPreset[] presets = [.. data.Presets.Values];
        var chooser = devContent.AddChoice("Пресет", data.Presets.Keys, start: Array.IndexOf(presets, data.DefaultPreset));
        var distance = Slide("Расстояние", 5, 200, Distance);
        var angle = Slide("Наклон", 0, 90, Angle);
        var fov = Slide("FOV", 1.4f, 150, Fov);
        Slide("Поворот", -180, 180, Rotation);
        Slide("Смещение X", -50, 50, OffsetX);
        Slide("Смещение Y", -50, 50, OffsetY);
        Slide("Смещение Z", -50, 50, OffsetZ);
        devContent.AddFloatSlider("Прозрачность панели", 0, 1, PanelOpacity, SetOpacity);
        SetOpacity(PanelOpacity);
        BackColor.Where(_ => BackColorEnabled.Value).Subscribe(static color => Lighting.Current.Sky = Lighting.Current.Equator = Lighting.Current.Ground = color.Rgb);
        chooser.onIndexChange = index => (distance.Value, angle.Value, fov.Value) = (presets[index].distance, presets[index].angle, presets[index].fov);

        SliderModel Slide(string name, float min, float max, LiveValue<float> value) => devContent.AddFloatSlider(name, min, max, value.Value, v => value.Value = v)!;
        void SetOpacity(float opacity) => devContent.menuObject.Alpha = opacity;
    }
}
