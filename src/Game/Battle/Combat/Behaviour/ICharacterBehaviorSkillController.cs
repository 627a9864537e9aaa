namespace Brakkel.Battle.Combat;

/// Holds a character's own copy of its kind's behaviour skill.
public interface ICharacterBehaviorSkillController
{
    ICharacterBehaviorSkill? BehaviorSkill { get; }
    bool HasSkill { get; }
}
