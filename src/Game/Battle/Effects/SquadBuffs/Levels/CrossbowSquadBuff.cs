using Brakkel.Engine;
using System.Numerics;

namespace Brakkel.Battle.Effects;

/// <summary>One level of the squad buff that lets arrows rain on enemies.</summary>
public class CrossbowSquadBuff : SquadBuffBase
{
    SceneObject? arrowTemplate;
    string hitVfx = "";
    Vector3 initialOffset;
    float randomizeOffset;
    ArrowsData arrowData = new();

    public SceneObject? ArrowTemplate => arrowTemplate;
    public string HitVfx => hitVfx;
    /// <summary>The vector from the target to the point where an arrow starts to fall.</summary>
    public Vector3 InitialOffset => initialOffset;
    /// <summary>The size of the area on the ground within which this point varies at random.</summary>
    public float RandomizeOffset => randomizeOffset;
    public ArrowsData ArrowsData => arrowData;

    public override object[] GetAllParamsToLocalization => [arrowData.Damage];

    public void SetRemoteData(ArrowsData arrowData) => this.arrowData = arrowData;
}
