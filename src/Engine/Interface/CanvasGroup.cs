namespace Brakkel.Engine;

/// Fades, and takes out of reach, everything below it at once.
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1;

    /// Whether controls below can be used.
    public bool IsInteractable { get; set; } = true;

    /// Whether what lies below catches the pointer at all; otherwise it goes through.
    public bool BlocksPointer { get; set; } = true;

    /// What groups further up say does not count here.
    public bool IgnoresParents { get; set; }
}
