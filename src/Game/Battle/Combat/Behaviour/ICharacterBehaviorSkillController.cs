namespace Brakkel.Battle.Combat;

/// <summary>Holds a character's own copy of the behaviour skill of its kind.</summary>
public interface ICharacterBehaviorSkillController
{
    ICharacterBehaviorSkill? BehaviorSkill { get; }
    bool HasSkill { get; }
}
