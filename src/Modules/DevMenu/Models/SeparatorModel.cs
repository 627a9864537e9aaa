namespace Modules.DevMenu;

/// <summary>A heading that separates groups of widgets.</summary>
public class SeparatorModel : LabelledModel<SeparatorView>
{
    public override bool ShouldBeSerialized { get; set; }
}
