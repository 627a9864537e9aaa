using Brakkel.Engine;

namespace Brakkel.UI;

/// Takes away the mark of an enemy when that is dead.
public sealed class SpriteActivator : Component
{
    static readonly int isDead = Animator.Id("isDead");

    [Bound] Animator enemyAnimator = null!;
    /// Whatever draws the mark.
    [Bound] Component sprite = null!;

    protected override void WhenStarted() => sprite.IsOn = true;

    protected override void WhenUpdated()
    {
        if (enemyAnimator.GetBool(isDead))
            sprite.IsOn = false;
    }
}
