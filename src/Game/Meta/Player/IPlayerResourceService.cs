using Brakkel.Engine;

namespace Brakkel.Meta;

/// Adds and takes currency by the game's rules.
public interface IPlayerResourceService
{
    /// What lacks is told too.
    bool HasResources(ECurrencyType type, int amount, out int lacksAmount);
    LiveValue<int> GetCurrency(ECurrencyType type);
    int GetCurrencyAmount(ECurrencyType type);
    /// How much more of it the player can hold. That holds back only what comes free, and takes nothing away.
    int GetRoom(ECurrencyType type);
    void AddCurrency(ECurrencyType type, int amount);
    void RemoveCurrency(ECurrencyType type, int amount);
    void ApplyRewards(List<CurrencyVo> rewards);
    void ApplyReward(CurrencyVo reward);
}
