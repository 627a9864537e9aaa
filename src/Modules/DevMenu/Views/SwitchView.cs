using Brakkel.Engine;

namespace Modules.DevMenu;

public class SwitchView : WidgetView<SwitchModel>
{
    [Bound] Label value = null!;
    [Bound] Button leftButton = null!, rightButton = null!;

    protected override void Open()
    {
        ShowLabel(Model.Label);
        leftButton.Clicked.Add(_ => Model.Value--);
        rightButton.Clicked.Add(_ => Model.Value++);
    }

    internal override void ShowValue() => value.Text = Label.Plain(Model.Chosen);
}
