using System.Numerics;
using Brakkel.Engine;
using Brakkel.Helpers;

namespace Brakkel.Composition;

/// On the template of an effect: how long it plays, what is heard of it, and how many of it a pool keeps.
public class VfxRegulator : Component
{
    int maxPoolObjectCount = 10;
    /// Below 0 it plays until somebody ends it.
    float lifeTime = 2;
    /// It points where its bearer looks, and turns with him.
    bool looksAhead;
    /// Heard as it begins. Whoever plays the effect has no sound of his own for it.
    string sound = "";
    ShareTween? delayTween;
    Action? onStop, giveBack;

    public int MaxPoolObjectCount => maxPoolObjectCount;

    /// Runs each time the effect is played. The time counts on while the game stands still.
    public void Initialize(Action? onStop)
    {
        if (looksAhead)
            Transform.LocalRotation = Quaternion.Identity;
        if (sound.Length > 0)
            ServicesHub.Instance.SoundService.PlaySound(sound, Transform.Position, showErrorIfNameIsNullOrEmpty: false);
        this.onStop = onStop;
        if (lifeTime < 0)
            return;
        delayTween ??= Tweens.After(lifeTime, () => this.onStop?.Invoke(), realTime: true).TiedTo(SceneObject);
        delayTween.Restart(lifeTime);
    }

    /// When it is over, it goes back to its pool.
    public void Initialize() => Initialize(giveBack ??= () => SceneObjectPool.Deactivate(SceneObject));

    /// The effect is ended early: nobody is told.
    public void Kill() => delayTween?.Kill();
}
