using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Combat;

/// Gives a character its own copy of its kind's behaviour skill, which brings a tree with it.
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

    /// Who has been slowed down until he stands does nothing else either.
    public void Enable()
    {
        if (HasSkill)
            ServicesHub.Instance.EventsService.CharacterEvents.OnImmobilized.Where(e => e.Manager == characterManager).Subscribe(SwitchTree).AddTo(disposable);
        this.AddTo(characterManager.Root);
    }

    /// Told with every new target too.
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
