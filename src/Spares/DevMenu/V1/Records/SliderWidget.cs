namespace Modules.DevMenu.V1;

public class SliderWidget(string label, float value, float minValue, float maxValue, Action<float>? onChange) : Widget(label)
{
    public float Value { get; } = value;
    public float MinValue { get; } = minValue;
    public float MaxValue { get; } = maxValue;
    public Action<float>? OnChange { get; } = onChange;
}
