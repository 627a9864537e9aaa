using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// <summary>Scales an effect, for example the mark where a bomb will land, which grows while the bomb flies.</summary>
public sealed class DynamicVfxScaler : Component
{
    public void AnimateScale(float start, float target, float duration)
    {
        Transform.LocalScale = new(start);
        Transform.ScaleTo(target, duration);
    }

    public void SetSize(Vector3 sizeVector) => Transform.LocalScale = sizeVector;
}
