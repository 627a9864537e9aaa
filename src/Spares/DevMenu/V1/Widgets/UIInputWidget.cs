using Brakkel.Engine;

namespace Modules.DevMenu.V1;

public class UIInputWidget : UIWidget
{
    [Bound] TextField inputField = null!;
    [Bound] Label placeholder = null!;

    public void Init(string label, string defaultValue, Action<string> onWritten)
    {
        Label = label;
        inputField.SetSilently("");
        inputField.Hint = placeholder.SceneObject;
        placeholder.SceneObject.IsActive = true;
        placeholder.Text = Brakkel.Engine.Label.Plain(defaultValue);
        inputField.EditingEnded.Add(onWritten);
    }
}
