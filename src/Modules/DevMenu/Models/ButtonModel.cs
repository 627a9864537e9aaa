namespace Modules.DevMenu;

public class ButtonModel : LabelledModel<ButtonView>
{
    public Action? onClick;
    string button = "";
    bool interactable = true;

    public override bool ShouldBeSerialized { get; set; }

    /// <summary>The text on the button itself. The label stands beside the button.</summary>
    public string Button { get => button; set => Set(ref button, value); }
    public bool Interactable { get => interactable; set => Set(ref interactable, value); }
}
