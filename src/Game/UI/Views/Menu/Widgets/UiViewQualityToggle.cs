using Brakkel.Engine;

namespace Brakkel.UI;

/// Fast pictures or fine ones: 0 or 1.
public class UiViewQualityToggle : Component
{
    const int Low = 0, High = 1;

    [Bound] public Toggle LowToggle = null!, HighToggle = null!;
    public bool SuppressEvents { get; set; }

    public event Action<int>? OnToggle;

    /// One of the two at a time.
    protected override void WhenCreated() => LowToggle.Group = HighToggle.Group = SceneObject.GetOrAddComponent<ToggleGroup>();

    public void SetToggle(int quality)
    {
        if (quality == High)
            HighToggle.IsChecked = true;
        else if (quality == Low)
            LowToggle.IsChecked = true;
    }

    public void SetToggleNoEvents(int quality)
    {
        SuppressEvents = true;
        SetToggle(quality);
        SuppressEvents = false;
    }

    /// To be called once: from then on choices are told.
    public void EnableToggle()
    {
        LowToggle.Changed.Add(isOn => Tell(isOn, Low));
        HighToggle.Changed.Add(isOn => Tell(isOn, High));
    }

    void Tell(bool isOn, int quality)
    {
        if (isOn && !SuppressEvents)
            OnToggle?.Invoke(quality);
    }
}
