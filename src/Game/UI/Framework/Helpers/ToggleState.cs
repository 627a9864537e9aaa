using Brakkel.Engine;

namespace Brakkel.UI;

/// Shows one thing while a toggle is on, and another while it is off.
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

    /// The toggle itself is asked, whatever it tells.
    void SetState(bool value) => (StateOn.IsActive, StateOff.IsActive) = (Toggle.IsChecked, !Toggle.IsChecked);

    protected override void WhenDestroyed()
    {
        if (Toggle.Exists())
            Toggle.Changed.Clear();
    }
}
