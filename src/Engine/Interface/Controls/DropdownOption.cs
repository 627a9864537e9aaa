namespace Brakkel.Engine;

/// One line of an unfolded dropdown.
public sealed class DropdownOption : Component
{
    public Button Choose { get; set; } = null!;
    public Label Text { get; set; } = null!;
    /// Seen on the one that is chosen.
    public SceneObject? Mark { get; set; }
}
