using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Combat;

/// <summary>Gives a character its own copy of the behaviour skill of its kind, which contains the behaviour tree.</summary>
public sealed class CharacterBehaviorSkillController : ICharacterBehaviorSkillController, ICharacterComponent, IDisposable
{
    readonly ICharacterManager characterManager;
    readonly CompositeDisposable disposable = [];
    bool isImmobilized;

    public ICharacterBehaviorSkill? BehaviorSkill { get; }
    public bool HasSkill => BehaviorSkill is not null;

    public CharacterBehaviorSkillController(ICharacterManager characterManager, ICharacterBehaviorSkill? behaviorSkill)
    {
        this.characterManager = characterManager;
        BehaviorSkill = behaviorSkill?.Copy();
        BehaviorSkill?.Initialize(characterManager);
    }

    /// <summary>Makes sure that the behaviour tree is off while the character is slowed down so much that it stands still.</summary>
    public void Enable()
    {
        if (HasSkill)
            ServicesHub.Instance.EventsService.CharacterEvents.OnImmobilized.Where(e => e.Manager == characterManager).Subscribe(SwitchTree).AddTo(disposable);
        this.AddTo(characterManager.Root);
    }

    /// <summary>Also called for every new target, usually without a change.</summary>
    void SwitchTree(ImmobilizedEventData data)
    {
        if (data.IsImmobilized == isImmobilized)
            return;
        isImmobilized = data.IsImmobilized;
        if (BehaviorSkill!.BehaviorTree is { } tree && tree.Exists())
            tree.IsOn = !isImmobilized;
    }

    public void Dispose()
    {
        BehaviorSkill?.Dispose();
        disposable.Dispose();
    }
}
