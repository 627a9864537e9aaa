using Brakkel.Battle.Characters;

namespace Brakkel.Battle.Effects;

/// The hero that shows a squad buff's effect.
public sealed record ArcherSquadBuffDto(string VFXId, ICharacterManager CharacterManager);
