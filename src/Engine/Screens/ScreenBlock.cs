namespace Brakkel.Engine;

/// What lines can use by its name: a block of lines, an item with a class of its own, or a whole view.
sealed class ScreenBlock
{
    public readonly string Name;
    public readonly ScreenLine Line;

    /// The class of an item or view; null for a plain block.
    public readonly string? Class;

    readonly HashSet<string> holes = [];

    public ScreenBlock(string name, ScreenLine line)
    {
        (Name, Line) = (name, line);
        Class = line.Kind switch { "view" => line.Text(0), "item" => line.Text(1), _ => null };
        Holes.Collect(line, holes);
    }

    public bool IsView => Line.Kind == "view";

    /// A value of this name is put into the lines; any other is for the class.
    public bool Takes(string value) => holes.Contains(value) || value is "w" or "h";
}
