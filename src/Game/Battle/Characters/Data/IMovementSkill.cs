namespace Brakkel.Battle.Characters;

/// How an enemy walks. Content names the kind.
public partial interface IMovementSkill;
