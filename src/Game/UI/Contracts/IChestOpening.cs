using Brakkel.Meta;

namespace Brakkel.UI;

/// Shows how a chest is opened whose contents the player has already.
public interface IChestOpening
{
    void Open(ChestInfo chest, List<(string cardId, int count)> cardRewards, List<string> newCards, List<CurrencyVo> currencyRewards, Action? onHide = null);
}
