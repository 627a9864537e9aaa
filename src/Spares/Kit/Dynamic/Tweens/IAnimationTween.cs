using Brakkel.Engine;

namespace Modules.Tarnlet.Dynamic;

public interface IAnimationTween
{
    /// <summary>Animates the property, starting from its current value.</summary>
    Tween Animate(AnimationTargetValueType valueType);

    /// <summary>Sets the value immediately, without animation.</summary>
    void ForceSetTargetValue(AnimationTargetValueType valueType);
}
