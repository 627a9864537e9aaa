using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>Turns or hides a block's painted shadow, so that none lies on the side that faces the sun, regardless of the block's rotation.</summary>
public sealed class FakeShadowRotator : Component
{
    [Bound] Transform mainShadowObject = null!;
    [Bound(Optional = true)] Transform? secondaryShadowObject;
    bool isCorner, rotateShadow;
    Quaternion shadowTurn;

    protected override void WhenCreated() => shadowTurn = mainShadowObject.LocalRotation;

    /// <summary>Updates the shadow. Called each time the block is placed.</summary>
    public void RotateShadow()
    {
        mainShadowObject.LocalRotation = shadowTurn;
        float turn = Transform.EulerAngles.Y;
        bool isStraight = isCorner && turn == 0 && secondaryShadowObject.Exists();
        mainShadowObject.SceneObject.IsActive = !isStraight && (isCorner ? turn <= 180 : rotateShadow || Transform.Right.X != 1);
        secondaryShadowObject.Switch(isStraight);
        if (!isCorner && rotateShadow)
            mainShadowObject.Rotation = Quaternion.Normalize(new(0, mainShadowObject.Rotation.Y - Transform.Rotation.Y, 0, 1));
    }
}
