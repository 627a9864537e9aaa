using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Hides the marker of an enemy when the enemy is dead.</summary>
public sealed class SpriteActivator : Component
{
    static readonly int isDead = Animator.Id("isDead");

    [Bound] Animator enemyAnimator = null!;
    /// <summary>The component that draws the marker.</summary>
    [Bound] Component sprite = null!;

    protected override void WhenStarted() => sprite.IsOn = true;

    protected override void WhenUpdated()
    {
        if (enemyAnimator.GetBool(isDead))
            sprite.IsOn = false;
    }
}
