namespace Brakkel.Engine;

/// A line of text that the player writes.
public sealed class TextField : Control
{
    public Listeners<string> Changed { get; } = new();
    /// On Enter, and when something else is selected.
    public Listeners<string> EditingEnded { get; } = new();
    public string Text { get; set; } = "";
    public void SetSilently(string text) { }
    public int MaxLength { get; set; }
    public Label? Label { get; set; }
    /// Shown while the field is empty.
    public Label? Hint { get; set; }
}
