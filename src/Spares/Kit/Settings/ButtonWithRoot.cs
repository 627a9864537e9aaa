using Brakkel.Engine;

namespace Modules.Tarnlet.Settings;

/// <summary>A button that not every screen has, and the object that is hidden together with it.</summary>
public class ButtonWithRoot
{
    public Button? Button;
    public SceneObject? Root;

    /// <summary>Whether the screen has this button.</summary>
    public bool IsSet => Button.Exists() == Root.Exists() ? Button.Exists() : throw new InvalidOperationException("Set or unset both button and root");
}
