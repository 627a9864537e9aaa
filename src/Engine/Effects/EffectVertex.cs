using System.Numerics;

namespace Brakkel.Engine;

/// A corner of the triangles that effects are made of.
public struct EffectVertex
{
    public Vector3 Position, Normal;

    /// Glow and gloss; for lights the place within the disc, for letters that in their texture.
    public Vector2 Surface;
    public Color32 Color;
}
