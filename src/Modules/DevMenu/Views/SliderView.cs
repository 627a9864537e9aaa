using System.Globalization;
using Brakkel.Engine;

namespace Modules.DevMenu;

public class SliderView : WidgetView<SliderModel>
{
    [Bound] Label currentValue = null!;
    [Bound] Slider slider = null!;
    /// <summary>Whether the view is being updated. A new range may move the knob, which must not be taken for a change by the tester.</summary>
    bool isShowing;

    protected override void Open()
    {
        ShowLabel(Model.Label);
        slider.Changed.Add(value =>
        {
            if (!isShowing && !Numbers.Approximately(value, Model.Value))
                Model.Value = value;
        });
    }

    internal override void ShowValue()
    {
        isShowing = true;
        slider.IsWhole = Model.WholeNumbers;
        slider.SetRange(Model.Min, Model.Max);
        slider.SetSilently(Model.Value);
        isShowing = false;
        currentValue.Text = slider.Value.ToString(slider.IsWhole ? "0" : "0.0#", CultureInfo.InvariantCulture);
    }
}
