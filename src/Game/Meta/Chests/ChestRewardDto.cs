namespace Brakkel.Meta;

/// What came out of a chest. The player has it already.
public sealed record ChestRewardDto(ChestInfo ChestsData, List<(string cardId, int count)> CardRewards, List<string> NewCards, List<CurrencyVo> CurrencyRewards);
