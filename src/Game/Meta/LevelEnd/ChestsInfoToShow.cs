namespace Brakkel.Meta;

/// <summary>The contents of an opened chest, for showing its opening afterwards.</summary>
public sealed record ChestsInfoToShow(string id, List<(string cardId, int count)> cardRewards, List<string> newCards, List<CurrencyVo> currencyRewards);
