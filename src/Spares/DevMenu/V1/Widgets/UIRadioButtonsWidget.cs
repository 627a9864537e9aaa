using Brakkel.Engine;

namespace Modules.DevMenu.V1;

public class UIRadioButtonsWidget : UIWidget
{
    [Bound] RadioToggles toggles = null!;

    public void Init(string label, IReadOnlyList<string> options, Action<int>? onChange, int selectedIndex)
    {
        Label = label;
        toggles.SetOptions(options);
        toggles.SetToggleOn(selectedIndex);
        if (onChange is not null)
            toggles.Chosen += onChange;
    }
}
