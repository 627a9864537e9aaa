using System.Numerics;

namespace Brakkel.Engine;

/// One mesh to draw.
public struct MeshDraw
{
    public Mesh Mesh;
    /// What is drawn into the shadow map, a coarser twin at best; null casts no shadow.
    public Mesh? Shadow;
    public Matrix4x4 Place;
    /// From the mesh's resting bones to the posed ones, one for each bone; null for what does not bend.
    public Matrix4x4[]? Bones;
    public FigureLook Look;
    /// About half as wide as what stands on the ground: a soft round shadow lies under it. 0 for none.
    public float Footprint;
    /// Stands still until the room changes: its shadow is drawn once, and falls on figures too.
    public bool IsStill;
    /// Painted as water, with foam along the shore.
    public bool IsWater;
}
