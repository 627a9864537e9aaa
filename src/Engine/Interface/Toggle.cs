namespace Brakkel.Engine;

/// A switch.
public sealed class Toggle : Control
{
    public Listeners<bool> Changed { get; } = new();

    /// Where only one of several may be on.
    public ToggleGroup? Group { get; set; }

    /// What is shown while it is on, and while it is off.
    public SceneObject? WhileOn { get; set; }
    public SceneObject? WhileOff { get; set; }

    public bool IsChecked { get; set; }
    public void SetSilently(bool isChecked) { }
}
