using Brakkel.Engine;

namespace Modules.DevMenu;

public class DropdownView : WidgetView<DropdownModel>
{
    [Bound] Dropdown dropdown = null!;

    protected override void Open()
    {
        ShowLabel(Model.Label);
        dropdown.Changed.Add(index => Model.Value = index);
    }

    internal override void ShowValue()
    {
        dropdown.SetOptions(Model.Options.Select(Label.Plain));
        dropdown.SetSilently(Model.Value);
    }
}
