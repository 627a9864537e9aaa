using Brakkel.Engine;

namespace Brakkel.UI;

/// A button that shows whether something is on. Who owns it decides.
public class UiToggleButton : Component
{
    [Bound] public Button Button = null!;
    [Bound] public SceneObject EnabledObject = null!, DisabledObject = null!;

    public Button MainButton => Button;

    public void SetState(bool value) => (EnabledObject.IsActive, DisabledObject.IsActive) = (value, !value);
}
