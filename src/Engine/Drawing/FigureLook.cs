using System.Numerics;

namespace Brakkel.Engine;

/// <summary>How one figure is drawn at the moment. Other figures of the same kind aren't affected. All strengths are from 0 to 1.</summary>
public struct FigureLook
{
    /// <summary>The strengths. Flash and glow use the colours below; a colour that isn't set means warm white.</summary>
    public float Flash, Freeze, Shield, Desaturate, Dissolve, Glow;
    /// <summary>How far the glowing edge of a dissolving figure extends into what is left of it.</summary>
    public float Edges;
    public Vector3 FlashColor, GlowColor;
}
