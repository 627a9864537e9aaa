namespace Brakkel.Engine;

/// <summary>One row in the menu of a dropdown.</summary>
public sealed class DropdownOption : Component
{
    public Button Choose { get; set; } = null!;
    public Label Text { get; set; } = null!;
    /// <summary>Shown only on the chosen option.</summary>
    public SceneObject? Mark { get; set; }
}
