using Brakkel.Engine;

namespace Modules.Tarnlet.Dynamic;

public interface IAnimationTween
{
    /// Goes there from where it is.
    Tween Animate(AnimationTargetValueType valueType);

    /// Is there at once.
    void ForceSetTargetValue(AnimationTargetValueType valueType);
}
