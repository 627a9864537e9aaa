namespace Modules.DevMenu;

/// Chosen by stepping to the left and right; past either end it goes on at the other.
public class SwitchModel : ChoiceModel<SwitchView>
{
    protected override int Fit(int value) => Options.Length == 0 ? value : value < 0 ? Options.Length - 1 : value >= Options.Length ? 0 : value;
}
