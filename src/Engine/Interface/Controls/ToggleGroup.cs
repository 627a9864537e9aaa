namespace Brakkel.Engine;

/// Of its toggles at most one is on; once one is, one stays on, unless all may be off.
public sealed class ToggleGroup : Component
{
    readonly List<Toggle> toggles = [];

    public bool AllowsNone { get; set; }

    public Toggle? Chosen => toggles.Find(static t => t.IsChecked);

    internal void Add(Toggle toggle)
    {
        toggles.Add(toggle);
        if (toggle.IsChecked)
            TurnOffOthers(toggle, tells: true);
    }

    internal void Remove(Toggle toggle) => toggles.Remove(toggle);

    internal bool MayTurnOff(Toggle toggle) => AllowsNone || toggles.Exists(t => t != toggle && t.IsChecked);

    internal void TurnOffOthers(Toggle chosen, bool tells)
    {
        foreach (var toggle in toggles.ToArray())
            if (toggle != chosen)
                toggle.Set(false, tells);
    }
}
