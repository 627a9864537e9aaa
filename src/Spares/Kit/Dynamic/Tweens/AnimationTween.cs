using Brakkel.Engine;

namespace Modules.Tarnlet.Dynamic;

/// <summary>The base of all tweens. When it is created, it remembers the value that the object was designed with.</summary>
public abstract class AnimationTween<T>(TweenSettings settings, T home, T configured) : IAnimationTween
{
    public Tween Animate(AnimationTargetValueType valueType)
    {
        var tween = MoveTo(ValueFor(valueType), settings.duration).Delayed(settings.delay);
        return settings.curve is null ? tween.Eased(settings.ease) : tween.Eased(settings.curve);
    }

    public void ForceSetTargetValue(AnimationTargetValueType valueType) => Set(ValueFor(valueType));

    T ValueFor(AnimationTargetValueType valueType) => settings.inverted == (valueType == AnimationTargetValueType.Start) ? home : configured;

    protected abstract ShareTween MoveTo(T value, float seconds);
    protected abstract void Set(T value);
}
