using System.Numerics;

namespace Brakkel.Engine;

/// A corner in pixels of the window, counted from its upper left.
public struct InterfaceVertex
{
    public Vector2 Position, Uv;
    public Color32 Color;
}

/// Triangles (three corners each) of one texture, cut to one rectangle of the window.
public struct InterfaceBatch
{
    public Texture Texture;
    public int First, Count;
    public Rect Cut;
    public PictureTone Tone;
    public bool IsAdditive;
}

/// Everything of the interface that is to be seen in this frame, back to front.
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
