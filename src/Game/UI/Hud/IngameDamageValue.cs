using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Helpers;

namespace Brakkel.UI;

/// The number that rises from an enemy when it is hit. Further hits are added to it, and let it leap again.
/// Its movements are effects with words, which face the viewer by themselves.
public sealed class IngameDamageValue : Component
{
    const string SetValueAndFadeAnimation = "InGameDamageValueFade", UpdateValueAndFadeAnimation = "InGameDamageValueBounceAndFade";

    /// Made once, since each hit shows one of them.
    static readonly string[] ones = [.. Enumerable.Range(0, 1000).Select(static n => $"{n}")], thousands = [.. Enumerable.Range(0, 1000).Select(static n => $"{n}K")];

    [Bound] VfxRegulator vfxRegulator = null!;
    [Bound] EffectPlayer valueObj = null!;
    [Bound(Optional = true)] float tweenMoveDuration = 0.4f;
    [Bound(Optional = true)] float moveDistanceMultiplier = 3;
    long damageValue;
    ShareTween? tween;
    Vector3 start, drift;
    Action? onStop;

    /// The enemy that it belongs to, as long as it is seen.
    public SceneObject? Owner { get; private set; }

    /// It drifts away from the blow.
    public void SetValue(SceneObject owner, int value, Vector3 direction)
    {
        (Owner, damageValue) = (owner, value);
        (start, drift) = (Transform.Position, direction.Normalized().Flat() * moveDistanceMultiplier);
        tween ??= Tweens.Float(0, 1, 0, share => Transform.Position = start + drift * share).TiedTo(this);
        tween.Restart(tweenMoveDuration);
        PlayAnimation(SetValueAndFadeAnimation);
    }

    public void UpdateValue(int additionalDamage)
    {
        damageValue += additionalDamage;
        PlayAnimation(UpdateValueAndFadeAnimation);
    }

    void PlayAnimation(string effect)
    {
        vfxRegulator.Initialize(onStop ??= OnStop);
        (valueObj.Effect, valueObj.Text) = (effect, GetFormattedDamage());
        valueObj.Play();
    }

    /// Thousands and millions without their rest.
    public string GetFormattedDamage() => damageValue switch
    {
        > 999999 => $"{damageValue / 1000000}M",
        > 999 => thousands[damageValue / 1000],
        >= 0 => ones[damageValue],
        _ => $"{damageValue}",
    };

    void OnStop()
    {
        Clear();
        SceneObjectPool.Deactivate(SceneObject);
    }

    void Clear()
    {
        tween?.Kill();
        (damageValue, Owner) = (0, null);
    }

    /// Also when a change of room takes it back early.
    protected override void WhenDisabled() => Clear();
}
