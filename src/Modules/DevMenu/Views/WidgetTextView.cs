using Brakkel.Engine;

namespace Modules.DevMenu;

public class WidgetTextView : WidgetView<WidgetTextModel>
{
    [Bound] Label description = null!;

    protected override void Open() => ShowLabel(Model.Label);

    internal override void ShowValue() => description.Text = Label.Plain(Model.Description);
}
