using Brakkel.Engine;

namespace Brakkel.Composition;

/// On the template of an effect: how long it plays, and how many of it a pool keeps.
public class VfxRegulator : Component
{
    int maxPoolObjectCount = 10;
    /// Below 0 it plays until somebody ends it.
    float lifeTime = 2;
    Tween? delayTween;

    public int MaxPoolObjectCount => maxPoolObjectCount;

    /// Runs each time the effect is played. The time counts on while the game stands still.
    public void Initialize(Action? onStop)
    {
        Kill();
        if (lifeTime >= 0)
            delayTween = Tweens.After(lifeTime, () => onStop?.Invoke(), realTime: true).TiedTo(SceneObject);
    }

    /// The effect is ended early: nobody is told.
    public void Kill()
    {
        delayTween?.Kill();
        delayTween = null;
    }
}
