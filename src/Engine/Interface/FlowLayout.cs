using System.Numerics;

namespace Brakkel.Engine;

/// Children in rows that break at the edge, like words.
public sealed class FlowLayout : LayoutGroup
{
    /// The same size for all; null leaves each its own.
    public Vector2? CellSize { get; set; }
    /// Cells in a row; 0 for as many as there is room for.
    public int Columns { get; set; }
}
