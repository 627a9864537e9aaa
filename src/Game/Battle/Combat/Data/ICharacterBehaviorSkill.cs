namespace Brakkel.Battle.Combat;

/// The behaviour tree of a character, and its settings. Content names the kind.
public partial interface ICharacterBehaviorSkill;
