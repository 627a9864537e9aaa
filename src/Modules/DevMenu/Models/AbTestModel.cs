namespace Modules.DevMenu;

/// <summary>Shows the player's A/B test group and lets the tester change it.</summary>
public class AbTestModel : WidgetModel
{
    public Action? onGroupChanged, onReset;

    public override bool ShouldBeSerialized { get; set; }
}
