namespace Brakkel.Battle.Characters;

/// <summary>A hit on an enemy that is already dead but can still be hit.</summary>
public sealed record OverKillDamageData(ICharacterManager CharacterManager, int Damage);
