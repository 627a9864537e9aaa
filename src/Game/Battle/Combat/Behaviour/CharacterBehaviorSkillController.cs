using Brakkel.Battle.Characters;

namespace Brakkel.Battle.Combat;

/// Gives a character its own copy of its kind's behaviour skill, which brings a tree with it.
public sealed class CharacterBehaviorSkillController : ICharacterBehaviorSkillController, ICharacterComponent, IDisposable
{
    public ICharacterBehaviorSkill? BehaviorSkill { get; }
    public bool HasSkill => BehaviorSkill is not null;

    public CharacterBehaviorSkillController(ICharacterManager characterManager, ICharacterBehaviorSkill? behaviorSkill)
    {
        BehaviorSkill = behaviorSkill?.Copy();
        BehaviorSkill?.Initialize(characterManager);
    }

    public void Enable() { }
    public void Dispose() => BehaviorSkill?.Dispose();
}
