using System.Numerics;

namespace Brakkel.Engine;

/// <summary>A corner of a triangle in an effect.</summary>
public struct EffectVertex
{
    public Vector3 Position, Normal;

    /// <summary>Glow and gloss. For lights, this is the place within the disc.</summary>
    public Vector2 Surface;
    public Color32 Color;
}
