using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The choice between low (0) and high (1) graphics quality.</summary>
public class UiViewQualityToggle : Component
{
    const int Low = 0, High = 1;

    [Bound] public Toggle LowToggle = null!, HighToggle = null!;
    public bool SuppressEvents { get; set; }

    public event Action<int>? OnToggle;

    /// <summary>Groups the two toggles, so that only one of them is on at a time.</summary>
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

    /// <summary>Makes the player's choices raise <see cref="OnToggle"/> from now on. Must be called only once.</summary>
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
