using Brakkel.Engine;

namespace Modules.DevMenu;

public class ButtonView : WidgetView<ButtonModel>
{
    [Bound] Label buttonText = null!;
    [Bound] Button button = null!;

    protected override void Open()
    {
        ShowLabel(Model.Label);
        button.Clicked.Add(_ => Model.onClick?.Invoke());
    }

    internal override void ShowValue()
    {
        buttonText.Text = Label.Plain(Model.Button);
        button.IsInteractable = Model.Interactable;
    }
}
