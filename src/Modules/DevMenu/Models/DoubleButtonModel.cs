namespace Modules.DevMenu;

/// <summary>Two buttons side by side.</summary>
public class DoubleButtonModel : LabelledModel<DoubleButtonView>
{
    public Action? onMainButtonClick, onSecondaryButtonClick;
    string mainButton = "", secondaryButton = "";

    public override bool ShouldBeSerialized { get; set; }

    public string MainButton { get => mainButton; set => Set(ref mainButton, value); }
    public string SecondaryButton { get => secondaryButton; set => Set(ref secondaryButton, value); }
}
