namespace Brakkel.Engine;

/// <summary>Something that lines can use by its name: a block of lines, an item with a class of its own, or a whole view.</summary>
sealed class ScreenBlock
{
    public readonly string Name;
    public readonly ScreenLine Line;

    /// <summary>The name of the class of an item or view, or null for a plain block.</summary>
    public readonly string? Class;

    readonly HashSet<string> holes = [];

    public ScreenBlock(string name, ScreenLine line)
    {
        (Name, Line) = (name, line);
        Class = line.Kind switch { "view" => line.Text(0), "item" => line.Text(1), _ => null };
        Holes.Collect(line, holes);
    }

    public bool IsView => Line.Kind == "view";

    /// <summary>Whether a value with this name is meant for the block's lines or its size. Any other value is meant for the class.</summary>
    public bool Takes(string value) => holes.Contains(value) || value is "w" or "h";
}
