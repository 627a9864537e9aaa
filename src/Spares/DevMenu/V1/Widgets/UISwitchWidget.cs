using Brakkel.Engine;

namespace Modules.DevMenu.V1;

public class UISwitchWidget : UIWidget
{
    [Bound] Label value = null!;
    [Bound] Button leftButton = null!, rightButton = null!;
    SwitchWidget choice = null!;
    int index;

    public void Init(SwitchWidget widget)
    {
        (choice, index, Label) = (widget, widget.CurrentIndex, widget.Label);
        Show();
        leftButton.Clicked.Add(_ => Step(-1));
        rightButton.Clicked.Add(_ => Step(1));
    }

    /// <summary>Selects the next or the previous option. Stepping past one end continues at the other.</summary>
    void Step(int way)
    {
        int count = choice.Items.Count;
        if (count == 0)
            return;
        index = (index + way + count) % count;
        Show();
        string item = choice.Items[index];
        choice.OnChange?.Invoke(index, item);
        choice.OnValueChange?.Invoke(item);
        choice.OnIndexChange?.Invoke(index);
    }

    void Show() => value.Text = Brakkel.Engine.Label.Plain(choice.Items.ElementAtOrDefault(index) ?? "");
}
