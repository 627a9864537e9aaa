using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// On effects that are as large as what they stand for.
public sealed class DynamicVfxScaler : Component
{
    public void AnimateScale(float start, float target, float duration)
    {
        Transform.LocalScale = new(start);
        Transform.ScaleTo(target, duration);
    }

    public void SetSize(Vector3 sizeVector) => Transform.LocalScale = sizeVector;
}
