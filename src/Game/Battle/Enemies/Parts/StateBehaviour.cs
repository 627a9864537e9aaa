using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Belongs to the attack states of the animation state machine, and reports when an attack animation has ended.</summary>
public sealed class StateBehaviour : StateHook
{
    /// <summary>Whether the attack happens at the end of the animation, because the clip has no hit event.</summary>
    bool useAttackSkill;
    ICharacterManager? characterManager;

    protected override void WhenLeft(Animator animator, StateInfo state)
    {
        if (GetCharacterManager(animator) is { } character)
            ServicesHub.Instance.EventsService.CharacterEvents.ExitAttackAnimation(character, state.Id, useAttackSkill);
    }

    public ICharacterManager? GetCharacterManager(Animator animator) => characterManager ??= animator.GetComponentInParent<ICharacterManager>();
}
