using Brakkel.Engine;

namespace Modules.Tarnlet.Dynamic;

/// Moves one or more things of a screen as its designers say, in one sequence.
public class DynamicElement : Component
{
    public List<TweenSettings> AnimationsSettings = [];

    List<IAnimationTween>? animations;
    TweenSequence? sequence;

    public event Action<DynamicElement>? OnSequenceComplete;

    /// Seconds of all tweens one after the other, however they are joined.
    public float FullDuration => AnimationsSettings.Sum(static s => s.delay + s.duration);

    /// How things are now is how they were designed. Later calls do nothing.
    public void Initialize() => animations ??= AnimationsSettings.ConvertAll(static s => s.MakeTween());

    public virtual TweenSequence Animate(AnimationTargetValueType valueType)
    {
        Initialize();
        CompleteTargets();
        sequence = Tweens.Sequence().WithId(SceneObject).TiedTo(this);
        for (int i = 0; i < animations!.Count; i++)
            if (AnimationsSettings[i].joinType == JoinType.Append)
                sequence.Append(animations[i].Animate(valueType));
            else
                sequence.Join(animations[i].Animate(valueType));
        return sequence.WhenCompleted(() => OnSequenceComplete?.Invoke(this));
    }

    public TweenSequence StartAnimationFromStartValue()
    {
        ForceSetTargetValue(AnimationTargetValueType.Start);
        return Animate(AnimationTargetValueType.Target);
    }

    public virtual void ForceSetTargetValue(AnimationTargetValueType valueType)
    {
        Initialize();
        Tweens.Kill(SceneObject, complete: true);
        animations!.ForEach(a => a.ForceSetTargetValue(valueType));
    }

    /// Things stay where they are.
    public void Stop() => sequence?.Kill();

    protected override void WhenDisabled() => CompleteTargets();

    void CompleteTargets()
    {
        foreach (var settings in AnimationsSettings)
            Tweens.Kill(settings.target, complete: true);
    }
}
