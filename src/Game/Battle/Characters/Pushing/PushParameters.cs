using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// <summary>How an attack or an effect pushes the characters that it hits or kills.</summary>
public class PushParameters
{
    /// <summary>Whether the character is thrown as a physics body instead of sliding over the ground.</summary>
    public bool physicPush;
    public float pushForce = 500;
    public float pushUpForce = 250;
    public float pushForceVariancePercent = 10;
    public float pushTiles;
    public float pushTime;
    public float pushRotationMagnitude = 50;
    public Curve pushForceCurve = Curve.Linear;
    public float deathPushForce = 2000;
    public float forceAddition;
    public float deathPushUpForce = 1000;
    public float forceUpAddition;
    public float deathPushTorque = 300;
    public float torqueAddition;
    public bool ignoreDeathPushForceY = true;
    public bool ignoreCharacterMultipliers;
    public float deathPushMultiplier = 0.8f;

    /// <summary>Returns a copy that pushes living characters less.</summary>
    public PushParameters Weakened(float factor)
    {
        var copy = (PushParameters)MemberwiseClone();
        copy.pushForce *= factor;
        copy.pushTiles *= factor;
        return copy;
    }
}
