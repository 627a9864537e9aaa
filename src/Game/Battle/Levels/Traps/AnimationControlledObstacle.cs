using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// Begins when somebody comes; its animation says when it strikes.
public sealed class AnimationControlledObstacle : BaseAttackObstacle
{
    static readonly int Prepare = Animator.Id("Prepare");

    protected override void Activate() => SetAnimationTrigger(Prepare);

    // Called by the animation.
    public void OnStartAttack() => AddVfx();
    public void OnHit() => AttackCharacter();
    public void OnStopAttack() => RemoveVfx();
}
