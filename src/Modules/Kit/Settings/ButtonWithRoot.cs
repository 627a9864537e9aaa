using Brakkel.Engine;

namespace Modules.Tarnlet.Settings;

/// A button that not every screen has, and what disappears with it.
public class ButtonWithRoot
{
    public Button? Button;
    public SceneObject? Root;

    /// False where the screen has none.
    public bool IsSet => Button.Exists() == Root.Exists() ? Button.Exists() : throw new InvalidOperationException("Set or unset both button and root");
}
