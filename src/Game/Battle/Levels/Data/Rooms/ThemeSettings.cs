using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>The surroundings and the light of rooms with this theme.</summary>
public class ThemeSettings
{
    public Color fakeShadowColor;
    /// <summary>The height of the water and the surroundings.</summary>
    public float environmentLevel;
    public bool addEnvironment;
    /// <summary>The distance between the room and its surroundings: in front (x), at both sides (y) and behind (z).</summary>
    public Vector3 environmentOffsets;
    public Vector2 environmentRandomPosition;
    /// <summary>The largest random displacement down (x) and up (y).</summary>
    public Vector2 environmentRandomVertical;
    public int environmentTopLayers = 2, environmentBottomLayers = 1;
    public bool addNightGlow;
    public float nightGlowRadius, nightGlowFalloff;
    public string[] nightGlowMaterials = [];
    public bool disableDepthBuffer;
    /// <summary>The colours of the sky, the horizon and the ground.</summary>
    public Color[] skyColors = [];
    public float mainLightIntensity;
    public Color mainLightColor;
    public float additionalLightIntensity;
    public Color additionalLightColor;
}
