using System.Globalization;
using Brakkel.Engine;

namespace Modules.DevMenu.V1;

public class UISliderWidget : UIWidget
{
    [Bound] Slider slider = null!;
    [Bound] Label currentValue = null!, minValue = null!, maxValue = null!;

    public void Init(string label, float value, float min, float max, Action<float>? onChange)
    {
        Label = label;
        slider.SetRange(min, max);
        slider.SetSilently(value);
        (minValue.Text, maxValue.Text, currentValue.Text) = (Text(min), Text(max), Text(slider.Value));
        slider.Changed.Add(moved =>
        {
            currentValue.Text = Text(moved);
            onChange?.Invoke(moved);
        });
    }

    static string Text(float number) => number.ToString("0.0", CultureInfo.InvariantCulture);
}
