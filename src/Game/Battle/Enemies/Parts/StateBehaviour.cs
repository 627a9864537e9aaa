using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// Sits on the attack states of the figures' state machine and tells when a blow is over.
public sealed class StateBehaviour : StateHook
{
    /// The clip has no blow of its own: the attack happens at its end.
    bool useAttackSkill;
    ICharacterManager? characterManager;

    protected override void WhenLeft(Animator animator, StateInfo state)
    {
        if (GetCharacterManager(animator) is { } character)
            ServicesHub.Instance.EventsService.CharacterEvents.ExitAttackAnimation(character, state.Id, useAttackSkill);
    }

    public ICharacterManager? GetCharacterManager(Animator animator) => characterManager ??= animator.GetComponentInParent<ICharacterManager>();
}
