using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Shows one object while a toggle is on, and another one while it is off.</summary>
public sealed class ToggleState : Component
{
    [Bound] public Toggle Toggle = null!;
    [Bound] public SceneObject StateOn = null!;
    [Bound] public SceneObject StateOff = null!;

    protected override void WhenCreated()
    {
        Toggle.Changed.Add(SetState);
        SetState(false);
    }

    /// <summary>Ignores the reported value and reads the state from the toggle itself.</summary>
    void SetState(bool value) => (StateOn.IsActive, StateOff.IsActive) = (Toggle.IsChecked, !Toggle.IsChecked);

    protected override void WhenDestroyed()
    {
        if (Toggle.Exists())
            Toggle.Changed.Clear();
    }
}
