using Brakkel.Meta;

namespace Brakkel.UI;

/// <summary>Shows the opening of a chest whose contents the player has already received.</summary>
public interface IChestOpening
{
    void Open(ChestInfo chest, List<(string cardId, int count)> cardRewards, List<string> newCards, List<CurrencyVo> currencyRewards, Action? onHide = null);
}
