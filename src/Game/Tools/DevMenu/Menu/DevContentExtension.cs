namespace Brakkel.Tools.DevMenu;

public static class DevContentExtension
{
    public static SliderModel? AddFloatSlider(this DevContent devContent, string name, float min, float max, float defaultValue, Action<float> onChange, int tabIndex = -1) =>
        devContent.AddWidget(new SliderModel { Label = name, Min = min, Max = max, Value = defaultValue, onChange = onChange }, tabIndex);
}
