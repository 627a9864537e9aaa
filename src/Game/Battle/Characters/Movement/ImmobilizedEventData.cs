namespace Brakkel.Battle.Characters;

public readonly record struct ImmobilizedEventData(ICharacterManager Manager, bool IsImmobilized);
