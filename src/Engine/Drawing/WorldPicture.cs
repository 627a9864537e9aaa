using System.Numerics;

namespace Brakkel.Engine;

/// One mesh to draw.
public struct MeshDraw
{
    public Mesh Mesh;
    /// A coarser twin that is drawn into the shadow map; null casts none.
    public Mesh? Shadow;
    public Matrix4x4 Place;
    /// From the mesh's resting bones to the posed ones; null for what does not bend.
    public Matrix4x4[]? Bones;
    public FigureLook Look;
    /// Radius of the soft round shadow under it; 0 for none.
    public float Footprint;
    /// Stands still until the room changes: its shadow is drawn once.
    public bool IsStill;
}

/// Triangles made anew in every frame: effects, trails, lines, words in the world.
public struct PaintVertex
{
    public Vector3 Position;
    public Vector2 Uv;
    public Color32 Color;
}

public enum PaintBlend { Normal, Additive }

/// Everything of the world that is to be seen in this frame, as plain lists. Whoever is visible adds himself.
public sealed class WorldPicture
{
    public CameraView Camera;
    public Lighting Lighting = new();
    public readonly List<MeshDraw> Meshes = [];

    public void Clear() => Meshes.Clear();
}

/// Where the picture is taken from. The matrices are for left-handed spaces (z grows away from the viewer) and depths from -1 to 1.
public struct CameraView
{
    public Matrix4x4 View, Projection;
    public Vector3 Position, Forward;
    /// The point of the ground in the middle of the picture.
    public Vector3 Target;
    public float Near, Far;
}
