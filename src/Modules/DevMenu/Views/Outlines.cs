using System.Numerics;
using Brakkel.Engine;

namespace Modules.DevMenu;

static class Outlines
{
    /// Changes the outline of letters that have one: its colour, and how far it reaches to the sides and down.
    public static void Outline(this Label label, Color color, Vector2 distance)
    {
        if (label.Style.EdgeWidth > 0)
            label.Style = label.Style with { Edge = color, EdgeWidth = MathF.Abs(distance.X), Drop = MathF.Abs(distance.Y) };
    }
}
