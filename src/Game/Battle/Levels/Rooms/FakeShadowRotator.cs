using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// Keeps a block's painted shadow on the side away from the sun, however the block is turned.
public sealed class FakeShadowRotator : Component
{
    [Bound] Transform mainShadowObject = null!;
    [Bound(Optional = true)] Transform? secondaryShadowObject;
    bool isCorner, rotateShadow;
    Quaternion shadowTurn;

    protected override void WhenCreated() => shadowTurn = mainShadowObject.LocalRotation;

    /// Called each time the block is placed.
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
