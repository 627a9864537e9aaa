using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>Makes a block wobble when a projectile hits it. All blocks share one mesh, so only one place in the room can wobble at a time.</summary>
public sealed class JiggleController : Component
{
    /// <summary>A part of the block that swings separately, or null.</summary>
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
