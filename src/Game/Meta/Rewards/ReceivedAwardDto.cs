using Brakkel.Battle.Levels;

namespace Brakkel.Meta;

/// <summary>The rewards of a finished level.</summary>
public sealed record ReceivedAwardDto(List<CurrencyVo> RewardsCurrency, List<ChestsTypeItem> RewardsChests, List<SquadsTypeItem> RewardsSquads, List<SpellsTypeItem> RewardsSpells);
