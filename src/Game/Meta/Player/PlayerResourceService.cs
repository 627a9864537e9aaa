using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Modules.Injection;
using R3;

namespace Brakkel.Meta;

public sealed class PlayerResourceService(SignalBus signalBus, IPlayer player, FarmLevelsData farmLevels, EventModeData eventMode, IUaService uaService)
    : IPlayerResourceService, IInitializable, IDisposable
{
    DisposableBag subscriptions;

    public void Initialize()
    {
        uaService.Currency.OnAddCurrency.Subscribe(ApplyReward).AddTo(ref subscriptions);
        uaService.Currency.OnResetCurrency.Subscribe(ResetCurrency).AddTo(ref subscriptions);
    }

    public void Dispose() => subscriptions.Dispose();

    public bool HasResources(ECurrencyType type, int amount, out int lacksAmount)
    {
        int owned = GetCurrencyAmount(type);
        lacksAmount = Math.Abs(owned - amount);
        return owned >= amount;
    }

    public LiveValue<int> GetCurrency(ECurrencyType currencyType) => currencyType switch
    {
        ECurrencyType.Soft => player.CurrencySoft,
        ECurrencyType.Hard => player.CurrencyHard,
        ECurrencyType.FarmTickets => player.CurrencyTickets,
        ECurrencyType.EventTickets => player.CurrencyEventTickets,
        ECurrencyType.EventCups => player.CurrencyEventCups,
        ECurrencyType.BattlePassMedals => player.CurrencyBattlePassMedals,
        _ => throw new ArgumentOutOfRangeException(nameof(currencyType), currencyType, null),
    };

    public int GetCurrencyAmount(ECurrencyType type) => GetCurrency(type).Value;

    public int GetRoom(ECurrencyType type) => type switch
    {
        ECurrencyType.FarmTickets => Math.Max(0, farmLevels.MaxTickets - GetCurrencyAmount(type)),
        ECurrencyType.EventTickets => Math.Max(0, eventMode.MaxTickets - GetCurrencyAmount(type)),
        _ => int.MaxValue,
    };

    public void AddCurrency(ECurrencyType type, int amount) => SetCurrency(type, GetCurrencyAmount(type) + amount);
    public void RemoveCurrency(ECurrencyType type, int amount) => AddCurrency(type, -amount);
    public void ResetCurrency(ECurrencyType type) => SetCurrency(type, 0);

    public void ApplyRewards(List<CurrencyVo> rewards) => rewards.ForEach(ApplyReward);
    public void ApplyReward(CurrencyVo reward) => AddCurrency(reward.Type, reward.Amount);

    void SetCurrency(ECurrencyType currencyType, int amount)
    {
        Action<int> set = currencyType switch
        {
            ECurrencyType.Soft => player.SetCurrencySoft,
            ECurrencyType.Hard => player.SetCurrencyHard,
            ECurrencyType.FarmTickets => player.SetCurrencyTickets,
            ECurrencyType.EventTickets => player.SetCurrencyEventTickets,
            ECurrencyType.EventCups => player.SetCurrencyEventCups,
            ECurrencyType.BattlePassMedals => player.SetCurrencyBattlePassMedals,
            _ => throw new ArgumentOutOfRangeException(nameof(currencyType), currencyType, null),
        };
        set(amount);
        signalBus.Fire<SignalSaveGame>();
    }
}
