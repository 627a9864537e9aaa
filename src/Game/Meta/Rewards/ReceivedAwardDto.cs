using Brakkel.Battle.Levels;

namespace Brakkel.Meta;

/// What a finished level has given.
public sealed record ReceivedAwardDto(List<CurrencyVo> RewardsCurrency, List<ChestsTypeItem> RewardsChests, List<SquadsTypeItem> RewardsSquads, List<SpellsTypeItem> RewardsSpells);
