namespace Brakkel.Engine;

/// <summary>The rows in the menu of a dropdown: their parent, and the template that they are copies of.</summary>
public sealed class DropdownOptions : Component, IItemList
{
    public Transform Place { get; private set; } = null!;
    /// <summary>The template of a row, which has a <see cref="DropdownOption"/>.</summary>
    public SceneObject Template { get; private set; } = null!;

    public void TakeItems(Transform place, SceneObject template) => (Place, Template) = (place, template);
}
