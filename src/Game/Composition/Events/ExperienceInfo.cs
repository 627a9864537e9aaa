using Brakkel.Battle.Characters;

namespace Brakkel.Services.Events;

public sealed record ExperienceInfo(ICharacterManager Sender, CharacterExperience CharacterExperience);
