namespace Modules.DevMenu;

public class InputModel : TypedModel<string>
{
    public InputModel() => Value = "";

    public override string Text => Value;
    public override void Take(string text) => Value = text;
}
