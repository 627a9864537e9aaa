using Brakkel.Engine;

namespace Brakkel.Composition;

/// <summary>How a kind of loot jumps out of its owner and flies to its collector.</summary>
public class DropLootParameters
{
    public Curve dropCurve = new();
    public float CurveYMultiplier;
    public float DropDuration;
    public float FlyUpHeight;
    public float FlyUpDuration;
    public float DelayBetweenDrops;
    public float DropDistance;
    public float DropRandomAngle;
    public float CollectMaxDelay;
    public float CollectRadius;
    public float CollectSpeed;
}
