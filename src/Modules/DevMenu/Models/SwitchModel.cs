namespace Modules.DevMenu;

/// <summary>A choice with buttons for the previous and the next option. Stepping past one end continues at the other.</summary>
public class SwitchModel : ChoiceModel<SwitchView>
{
    protected override int Fit(int value) => Options.Length == 0 ? value : value < 0 ? Options.Length - 1 : value >= Options.Length ? 0 : value;
}
