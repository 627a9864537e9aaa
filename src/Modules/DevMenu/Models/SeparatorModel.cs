namespace Modules.DevMenu;

/// A heading.
public class SeparatorModel : LabelledModel<SeparatorView>
{
    public override bool ShouldBeSerialized { get; set; }
}
