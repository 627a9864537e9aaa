using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// Makes a block wobble where a projectile strikes it. Blocks are one mesh: only one place of the room wobbles at a time.
public sealed class JiggleController : Component
{
    /// For what moves on a block by itself.
    [Bound(Optional = true)] Jiggling? jigglingBase;
    [Bound(Optional = true)] BlockRenderer? rendererToAnimate;
    float hitPower = 1.75f, hitRadius = 3.5f, hitDuration = 1.25f;
    ShareTween? shaderTween;

    public void Jiggle(Vector3 point, Vector3 direction)
    {
        if (jigglingBase.Exists())
            jigglingBase.StartJiggle();
        if (!rendererToAnimate.Exists() || shaderTween is { IsRunning: true })
            return;
        (Knock.Point, Knock.Radius, Knock.Way) = (point, hitRadius, direction);
        shaderTween ??= Tweens.Float(hitPower, 0, 0, static power => Knock.Power = power).Eased(Ease.OutElastic);
        shaderTween.Restart(hitDuration);
    }

    protected override void WhenDestroyed()
    {
        shaderTween?.Kill();
        Knock.Power = 0;
    }
}
