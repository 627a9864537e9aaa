using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// Islands in the sea: foam, shallows and waves.
sealed class WaterScene : GalleryScene
{
    const int Half = 16;
    static readonly (Vector2 At, float Radius)[] islands = [(new(-1.5f, 3), 2.4f), (new(2.6f, -3), 1.6f), (new(-3, -5), 0.9f), (new(3, 6), 1.1f)];

    public override string Name => "Drawing: water";

    public override void Open()
    {
        foreach (var (at, radius) in islands)
        {
            Body.Add(Shapes.Drum(radius, 1.4f, Color.Parse("#86c552")), new(at.X, -0.7f, at.Y), isStill: true);
            Body.Add(Shapes.Ball(radius * 0.3f, Color.Parse("#cfcad0")), new(at.X, radius * 0.2f, at.Y), isStill: true);
        }
        Body.Add(Sea(), new(0, -0.55f, 0)).IsWater = true;
    }

    /// A sheet whose alpha tells how near the shore is.
    static Mesh Sea()
    {
        const float foamReach = 1.7f;
        const int side = Half * 4 + 1;
        var vertices = new Vertex[side * side];
        var triangles = new List<ushort>();
        for (int i = 0; i < vertices.Length; i++)
        {
            var at = new Vector2(i % side, i / side) / 2 - new Vector2(Half);
            float shore = islands.Min(land => Vector2.Distance(land.At, at) - land.Radius);
            vertices[i] = new() { Position = new(at.X, 0, at.Y), Normal = Vector3.UnitY, Color = new Color(1, 1, 1, 1 - shore / foamReach) };
            if (i % side < side - 1 && i / side < side - 1)
                triangles.AddRange([(ushort)i, (ushort)(i + 1), (ushort)(i + side + 1), (ushort)i, (ushort)(i + side + 1), (ushort)(i + side)]);
        }
        return new(vertices, [.. triangles]);
    }
}
