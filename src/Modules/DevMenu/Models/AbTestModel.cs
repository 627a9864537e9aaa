namespace Modules.DevMenu;

/// Which group of players this one belongs to; the tester may choose.
public class AbTestModel : WidgetModel
{
    public Action? onGroupChanged, onReset;

    public override bool ShouldBeSerialized { get; set; }
}
