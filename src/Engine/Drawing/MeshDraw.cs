using System.Numerics;

namespace Brakkel.Engine;

/// <summary>One mesh to draw.</summary>
public struct MeshDraw
{
    public Mesh Mesh;
    /// <summary>The mesh drawn into the shadow map, preferably a simpler version; null casts no shadow.</summary>
    public Mesh? Shadow;
    public Matrix4x4 Place;
    /// <summary>For each bone, the matrix from the resting mesh to the posed one; null for a mesh that doesn't bend.</summary>
    public Matrix4x4[]? Bones;
    public FigureLook Look;
    /// <summary>About half the width of what stands on the ground. A soft round shadow of this size is drawn below it; 0 for none.</summary>
    public float Footprint;
    /// <summary>Whether it doesn't move until the room changes. Its shadow is then not redrawn in every frame, and also falls on figures.</summary>
    public bool IsStill;
    /// <summary>Whether it is drawn as water, with foam along the shore.</summary>
    public bool IsWater;
}
