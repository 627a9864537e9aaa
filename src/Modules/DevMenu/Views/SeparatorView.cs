namespace Modules.DevMenu;

public class SeparatorView : WidgetView<SeparatorModel>
{
    protected override void Open() => ShowLabel(Model.Label);
}
