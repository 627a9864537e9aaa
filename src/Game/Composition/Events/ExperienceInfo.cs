using Brakkel.Battle.Characters;

namespace Brakkel.Events;

public sealed record ExperienceInfo(ICharacterManager Sender, CharacterExperience CharacterExperience);
