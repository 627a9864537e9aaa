namespace Brakkel.Engine;

/// Triangles ready for the graphics card, which gets them when they are first drawn.
/// A triangle is seen from the side on which its corners run against the clock.
public sealed class Mesh(Vertex[] vertices, ushort[] triangles, int boneCount = 0)
{
    /// More bones than this do not fit the figures' shader.
    public const int MostBones = 16;

    public readonly Vertex[] Vertices = vertices;
    public readonly ushort[] Triangles = triangles;
    /// 0 for what does not bend.
    public readonly int BoneCount = boneCount <= MostBones ? boneCount : throw new ArgumentOutOfRangeException(nameof(boneCount), boneCount, $"A mesh has at most {MostBones} bones.");

    /// The graphics card's memory is given back before the next picture. A freed mesh is never drawn again.
    public bool IsFreed { get; private set; }

    public void Free() => IsFreed = true;
}
