namespace Brakkel.Engine;

/// What the player can use: buttons, switches, fields. Off (IsOn) it does nothing and looks as ever;
/// not interactable, it also looks switched off.
public abstract class Control : Component
{
    public bool IsInteractable { get; set; } = true;

    /// The picture that shows the control's state: beside its file may lie others that end in "-pressed" and "-disabled".
    public Image? Face { get; set; }

    /// How far the content has sunk into the face, in layout units.
    internal float Sunk { get; private protected set; }
}
