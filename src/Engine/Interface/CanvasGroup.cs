namespace Brakkel.Engine;

/// <summary>Fades its object together with everything below it, or makes them unusable.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>Whether the controls below can be used.</summary>
    public bool IsInteractable { get; set; } = true;

    /// <summary>Whether the elements below catch the pointer. Otherwise, it passes through them.</summary>
    public bool BlocksPointer { get; set; } = true;

    /// <summary>Whether the canvas groups further up have no effect here.</summary>
    public bool IgnoresParents { get; set; }
}
