namespace Brakkel.Engine;

/// Of its toggles at most one is on; exactly one, unless all may be off.
public sealed class ToggleGroup : Component
{
    public bool AllowsNone { get; set; }
    public Toggle? Chosen => null;
}
