using Brakkel.Engine;

namespace Modules.DevMenu;

public class RadioView : WidgetView<RadioModel>
{
    [Bound] RadioToggles toggles = null!;

    protected override void Open()
    {
        ShowLabel(Model.Label);
        toggles.Chosen += index => Model.Value = index;
    }

    internal override void ShowValue()
    {
        toggles.SetOptions(Model.Options);
        toggles.SetToggleOn(Model.Value);
    }
}
