using System.Numerics;

namespace Brakkel.Engine;

/// <summary>A corner of a triangle, in window pixels from the upper left corner.</summary>
public struct InterfaceVertex
{
    public Vector2 Position, Uv;
    public Color32 Color;
}

/// <summary>Triangles (three vertices each) that share a texture and are clipped to one rectangle of the window.</summary>
public struct InterfaceBatch
{
    public Texture Texture;
    public int First, Count;
    public Rect Cut;
    public PictureTone Tone;
}

/// <summary>Everything that the interface shows in this frame, from back to front.</summary>
public sealed class InterfacePicture
{
    public readonly List<InterfaceVertex> Vertices = [];
    public readonly List<InterfaceBatch> Batches = [];

    public void Clear()
    {
        Vertices.Clear();
        Batches.Clear();
    }
}
