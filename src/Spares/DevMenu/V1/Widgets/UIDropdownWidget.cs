using Brakkel.Engine;

namespace Modules.DevMenu.V1;

public class UIDropdownWidget : UIWidget
{
    [Bound] Dropdown dropdown = null!;

    public void Init(string label, IReadOnlyList<string> options, Action<int>? onChange, int selectedIndex)
    {
        Label = label;
        SetOptions(options);
        dropdown.SetSilently(selectedIndex);
        if (onChange is not null)
            dropdown.Changed.Add(onChange);
    }

    /// <summary>Replaces the options and clears the selection.</summary>
    public void SetOptions(IReadOnlyList<string> options)
    {
        dropdown.SetSilently(-1);
        dropdown.SetOptions(options.Select(Brakkel.Engine.Label.Plain));
    }
}
