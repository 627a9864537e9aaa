namespace Brakkel.Engine;

/// The lines of a dropdown's menu: where they are put, and what they are copies of.
public sealed class DropdownOptions : Component, IItemList
{
    public Transform Place { get; private set; } = null!;
    /// Carries a <see cref="DropdownOption"/>.
    public SceneObject Template { get; private set; } = null!;

    public void TakeItems(Transform place, SceneObject template) => (Place, Template) = (place, template);
}
