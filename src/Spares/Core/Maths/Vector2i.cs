using System.Numerics;

namespace Brakkel.Core;

/// <summary>A position on a grid. Its text consists of the two numbers with spaces between them, and can be converted back.</summary>
public record struct Vector2i
{
    public static readonly Vector2i zero = new(0, 0), one = new(1, 1), left = new(-1, 0), right = new(1, 0), up = new(0, 1), down = new(0, -1);

    public int x, y;

    public Vector2i(int x, int y) => (this.x, this.y) = (x, y);

    public readonly Vector3 ConvertToV3() => new(x, y, 0);

    /// <summary>Returns the number of steps between the positions, moving only along the grid.</summary>
    public static int Distance(Vector2i first, Vector2i second) => Math.Abs(first.x - second.x) + Math.Abs(first.y - second.y);

    public static Vector2i operator +(Vector2i a, Vector2i b) => new(a.x + b.x, a.y + b.y);

    /// <summary>Reads a position from a text. A part that isn't a number becomes 0; a text without exactly two parts becomes (0, 0).</summary>
    public static explicit operator Vector2i(string? text) =>
        text?.Split(' ', StringSplitOptions.RemoveEmptyEntries) is [var x, var y] ? new(x.ParseInt(0), y.ParseInt(0)) : zero;

    public override readonly int GetHashCode() => x ^ y;
    public override readonly string ToString() => $"{x}  {y}";
}
