using Brakkel.Engine;

namespace Modules.DevMenu;

public class DoubleButtonView : WidgetView<DoubleButtonModel>
{
    [Bound] Label buttonText = null!, secondaryButtonText = null!;
    [Bound] Button button = null!, secondaryButton = null!;

    protected override void Open()
    {
        button.Clicked.Add(_ => Model.onMainButtonClick?.Invoke());
        secondaryButton.Clicked.Add(_ => Model.onSecondaryButtonClick?.Invoke());
    }

    internal override void ShowValue()
    {
        buttonText.Text = Label.Plain(Model.MainButton);
        secondaryButtonText.Text = Label.Plain(Model.SecondaryButton);
    }
}
