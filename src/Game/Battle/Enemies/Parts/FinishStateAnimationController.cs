using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;

namespace Brakkel.Battle.Enemies;

/// <summary>Calls back when one attack state of a character's animation has ended.</summary>
public sealed class FinishStateAnimationController : Component
{
    [Bound(Optional = true)] Animator? animator;
    ICharacterManager? characterManager;
    int animationStateHash;

    public Action? onAnimationStateEnded;

    static CharacterEvents Events => ServicesHub.Instance.EventsService.CharacterEvents;

    public void Initialize(ICharacterManager character, string animationStateName)
    {
        if (!animator.Exists())
            animator = this.GetComponentInChildren<Animator>();
        (characterManager, animationStateHash) = (character, Animator.Id(animationStateName));
        Stop();
        Events.OnAttackAnimationExit += OnAttackAnimationExit;
    }

    void OnAttackAnimationExit(object sender, int stateHash, bool useAttackSkill)
    {
        if (sender != characterManager || stateHash != animationStateHash)
            return;
        Stop();
        onAnimationStateEnded?.Invoke();
    }

    void Stop() => Events.OnAttackAnimationExit -= OnAttackAnimationExit;

    protected override void WhenDestroyed() => Stop();
}
