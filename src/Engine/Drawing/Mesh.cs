using System.Numerics;

namespace Brakkel.Engine;

/// A corner of a triangle. Surfaces have plain colours, no pictures.
public struct Vertex
{
    public Vector3 Position, Normal;
    /// The alpha channel holds the baked shade: 255 is open to the sky.
    public Color32 Color;
    /// How much it shines by itself, and how much it mirrors the sun; 0 to 1.
    public float Glow, Gloss;
    public byte Bone;
}

/// Triangles ready for the graphics card, which gets them when they are first drawn.
public sealed class Mesh(Vertex[] vertices, ushort[] triangles, int boneCount = 0)
{
    public readonly Vertex[] Vertices = vertices;
    public readonly ushort[] Triangles = triangles;
    /// 0 for what does not bend.
    public readonly int BoneCount = boneCount;

    /// The graphics card's memory is given back before the next picture. A freed mesh is never drawn again.
    public bool IsFreed { get; private set; }

    public void Free() => IsFreed = true;
}
