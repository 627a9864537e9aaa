namespace Brakkel.Battle.Characters;

/// A hit on an enemy that is dying already.
public sealed record OverKillDamageData(ICharacterManager CharacterManager, int Damage);
