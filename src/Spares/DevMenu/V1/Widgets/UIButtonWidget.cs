using Brakkel.Engine;

namespace Modules.DevMenu.V1;

public class UIButtonWidget : UIWidget
{
    [Bound] Label buttonText = null!;
    [Bound] Button button = null!;

    public void Init(string label, string text, Action? onClick)
    {
        Label = label;
        buttonText.Text = Brakkel.Engine.Label.Plain(text);
        button.Clicked.Add(_ => onClick?.Invoke());
    }
}
