using System.Numerics;

namespace Brakkel.Engine;

/// A corner of triangles made anew in every frame: effects, trails, lines, words in the world.
public struct PaintVertex
{
    public Vector3 Position;
    public Vector2 Uv;
    public Color32 Color;
}

public enum PaintBlend { Normal, Additive }
