using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// What surrounds a room, and its light.
public class ThemeSettings
{
    public Color fakeShadowColor;
    /// The height of the water and of what stands around.
    public float environmentLevel;
    public bool addEnvironment;
    /// Added in front of the room, at both sides, and behind.
    public Vector3 environmentOffsets;
    public Vector2 environmentRandomPosition;
    /// Up and down.
    public Vector2 environmentRandomVertical;
    public int environmentTopLayers = 2, environmentBottomLayers = 1;
    public bool addNightGlow;
    public float nightGlowRadius, nightGlowFalloff;
    public string[] nightGlowMaterials = [];
    public bool disableDepthBuffer;
    /// Sky, horizon and ground.
    public Color[] skyColors = [];
    public float mainLightIntensity;
    public Color mainLightColor;
    public float additionalLightIntensity;
    public Color additionalLightColor;
}
