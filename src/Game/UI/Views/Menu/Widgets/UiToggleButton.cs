using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A button that shows whether something is on. A press doesn't change that by itself; its owner must call <see cref="SetState"/>.</summary>
public class UiToggleButton : Component
{
    [Bound] public Button Button = null!;
    [Bound] public SceneObject EnabledObject = null!, DisabledObject = null!;

    public Button MainButton => Button;

    public void SetState(bool value) => (EnabledObject.IsActive, DisabledObject.IsActive) = (value, !value);
}
