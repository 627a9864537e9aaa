namespace Brakkel.Meta;

/// A chest that was opened, as its opening is shown afterwards.
public sealed record ChestsInfoToShow(string id, List<(string cardId, int count)> cardRewards, List<string> newCards, List<CurrencyVo> currencyRewards);
