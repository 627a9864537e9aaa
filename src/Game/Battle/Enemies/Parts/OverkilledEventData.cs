using Brakkel.Battle.Characters;

namespace Brakkel.Battle.Enemies;

/// <summary>Reports that an enemy leaves the battle for good.</summary>
public sealed record OverkilledEventData(ICharacterManager CharacterManager, bool IsSuccess, bool IsShakeEnabled, bool SkipCheckEnemyKillAfterOverkill);
