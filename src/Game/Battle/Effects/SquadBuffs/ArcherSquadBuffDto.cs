using Brakkel.Battle.Characters;

namespace Brakkel.Battle.Effects;

/// <summary>A visual effect of a squad buff, and the hero that shows it.</summary>
public sealed record ArcherSquadBuffDto(string VFXId, ICharacterManager CharacterManager);
