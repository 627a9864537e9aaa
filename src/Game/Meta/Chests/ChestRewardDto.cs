namespace Brakkel.Meta;

/// <summary>The contents of an opened chest. The player has received them already.</summary>
public sealed record ChestRewardDto(ChestInfo ChestsData, List<(string cardId, int count)> CardRewards, List<string> NewCards, List<CurrencyVo> CurrencyRewards);
