using Brakkel.Engine;

namespace Brakkel.Tools.DevMenu.V1;

public class UIButtonWidget : UIWidget
{
    [Bound] Label buttonText = null!;
    [Bound] Button button = null!;

    public void Init(string label, string text, Action? onClick)
    {
        Label = label;
        buttonText.Text = Engine.Label.Plain(text);
        button.Clicked.Add(_ => onClick?.Invoke());
    }
}
