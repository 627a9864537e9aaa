using Brakkel.Engine;

namespace Brakkel.Tools.DevMenu;

public class DropdownView : WidgetView<DropdownModel>
{
    [Bound] Dropdown dropdown = null!;

    protected override void Open()
    {
        ShowLabel(Model.Label);
        SetOptions(Model.Options);
        dropdown.Changed.Add(index => Model.Value = index);
    }

    internal void SetOptions(string[] options) => dropdown.SetOptions(options.Select(Label.Plain));

    internal override void ShowValue() => dropdown.SetSilently(Model.Value);
}
