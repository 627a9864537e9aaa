using Brakkel.Engine;
using System.Numerics;

namespace Brakkel.Battle.Effects;

/// Bolts rain on enemies.
public class CrossbowSquadBuff : SquadBuffBase
{
    SceneObject? arrowTemplate;
    string hitVfx = "";
    Vector3 initialOffset;
    float randomizeOffset;
    ArrowsData arrowData = new();

    public SceneObject? ArrowTemplate => arrowTemplate;
    public string HitVfx => hitVfx;
    /// From the target to where an arrow begins to fall.
    public Vector3 InitialOffset => initialOffset;
    /// How far that point strays over the ground.
    public float RandomizeOffset => randomizeOffset;
    public ArrowsData ArrowsData => arrowData;

    public override object[] GetAllParamsToLocalization => [arrowData.Damage];

    public void SetRemoteData(ArrowsData arrowData) => this.arrowData = arrowData;
}
