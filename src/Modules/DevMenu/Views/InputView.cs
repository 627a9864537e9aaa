using Brakkel.Engine;

namespace Modules.DevMenu;

/// <summary>A text field for text, whole numbers or decimal numbers, depending on the model.</summary>
public class InputView : WidgetView
{
    [Bound] TextField inputField = null!;
    [Bound] Label placeholder = null!;
    ITypedModel? typed;

    public override void Init(WidgetModel model)
    {
        if (model is not ITypedModel own)
            return;
        typed = own;
        ShowLabel(own.Label);
        inputField.Hint = placeholder.SceneObject;
        inputField.EditingEnded.Add(text =>
        {
            own.Take(text);
            ShowValue();
        });
        ShowValue();
    }

    internal override void ShowValue()
    {
        placeholder.Text = Label.Plain(typed!.Placeholder);
        inputField.SetSilently(typed.Text);
        placeholder.SceneObject.IsActive = inputField.Text.Length == 0;
    }
}
