using System.Numerics;

namespace Brakkel.Engine;

/// How one figure is painted right now; the material that all figures share stays as it is. Each strength goes from 0 to 1.
public struct FigureLook
{
    /// Flash and glow take their colours from below; without one they are warm white.
    public float Flash, Freeze, Shield, Desaturate, Dissolve, Glow;
    /// How far the glowing rim of a dissolve eats into what is left.
    public float Edges;
    public Vector3 FlashColor, GlowColor;
}
