namespace Brakkel.Tools.DevMenu;

/// A number within a range.
public class SliderModel : ValueModel<SliderView, float>
{
    public Action<float>? onChange;
    float minValue, maxValue = 1;
    bool wholeNumbers;

    public float Min { get => minValue; set => SetRange(value, maxValue, wholeNumbers); }
    public float Max { get => maxValue; set => SetRange(minValue, value, wholeNumbers); }
    public bool WholeNumbers { get => wholeNumbers; set => SetRange(minValue, maxValue, value); }

    void SetRange(float min, float max, bool isWhole)
    {
        (minValue, maxValue, wholeNumbers) = (min, max, isWhole);
        if (View is { } view)
            view.ShowValue();
    }

    protected override void Tell() => onChange?.Invoke(Value);
}
