using Brakkel.Engine;

namespace Modules.Tarnlet.Dynamic;

/// <summary>Animates one or more objects of a screen in a single sequence, as the designers have set it up.</summary>
public class DynamicElement : Component
{
    public List<TweenSettings> AnimationsSettings = [];

    List<IAnimationTween>? animations;
    TweenSequence? sequence;

    public event Action<DynamicElement>? OnSequenceComplete;

    /// <summary>The total length of all tweens in seconds, as if they ran one after another.</summary>
    public float FullDuration => AnimationsSettings.Sum(static s => s.delay + s.duration);

    /// <summary>Remembers the current state of the objects as the designed one. Later calls do nothing.</summary>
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

    /// <summary>Stops the animation. The objects stay where they are.</summary>
    public void Stop() => sequence?.Kill();

    protected override void WhenDisabled() => CompleteTargets();

    void CompleteTargets()
    {
        foreach (var settings in AnimationsSettings)
            Tweens.Kill(settings.target, complete: true);
    }
}
