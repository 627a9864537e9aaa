namespace Brakkel.Engine;

/// One of several, chosen from a list that unfolds.
public sealed class Dropdown : Control
{
    public Listeners<int> Changed { get; } = new();
    public IReadOnlyList<string> Options => [];
    /// -1, and past the end, mean that nothing is chosen.
    public int Value { get; set; } = -1;
    public void SetSilently(int value) { }
    public void SetOptions(params IEnumerable<string> options) { }
    /// Shows the words of what is chosen.
    public Label? Caption { get; set; }
}
