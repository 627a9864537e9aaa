using Brakkel.Meta;
using R3;

namespace Brakkel.Tools.DevMenu;

public class UaCurrency : IUaCurrency
{
    readonly Subject<CurrencyVo> onAddCurrency = new();
    readonly Subject<ECurrencyType> onResetCurrency = new();
    readonly Subject<Unit> onShowDebugInfo = new(), onSkipChestTimer = new(), onEnableChestsZeroTimer = new(), onUnlockCards = new();
    readonly Subject<Unit> onSkipFarmTimer = new(), onSkipEventTimer = new(), onSkipEventTicketsTimer = new(), onSkipShopTimer = new();
    readonly Subject<(string, int)> onAddShards = new();
    readonly Subject<string> onAddCard = new(), onAddChest = new(), onStartOffer = new();
    readonly Subject<bool> onChestNamesVisibilityChanged = new(), onAdChestReiceveWithoutAdValueChanged = new(), onForceUpgradeCharacter = new();
    readonly Subject<TimeSpan> onSkipPvPTimer = new();
    bool isChestsTimersSetToZero, isChestNamesVisible, isAdPlacementChestReceiveWithoutAdEnabled;

    public Observable<CurrencyVo> OnAddCurrency => onAddCurrency.AsObservable();
    public Observable<ECurrencyType> OnResetCurrency => onResetCurrency.AsObservable();
    public Observable<Unit> OnShowDebugInfo => onShowDebugInfo.AsObservable();
    public Observable<Unit> OnSkipChestTimer => onSkipChestTimer.AsObservable();
    public Observable<(string cardId, int count)> OnAddShards => onAddShards.AsObservable();
    public Observable<string> OnAddCard => onAddCard.AsObservable();
    public Observable<bool> OnChestNamesVisibilityChanged => onChestNamesVisibilityChanged.AsObservable();
    public Observable<Unit> OnEnableChestsZeroTimer => onEnableChestsZeroTimer.AsObservable();
    public Observable<Unit> OnUnlockCards => onUnlockCards.AsObservable();
    public Observable<string> OnAddChest => onAddChest.AsObservable();
    public Observable<Unit> OnSkipFarmTimer => onSkipFarmTimer.AsObservable();
    public Observable<Unit> OnSkipEventTimer => onSkipEventTimer.AsObservable();
    public Observable<Unit> OnSkipEventTicketsTimer => onSkipEventTicketsTimer.AsObservable();
    public Observable<Unit> OnSkipShopTimer => onSkipShopTimer.AsObservable();
    public Observable<TimeSpan> OnSkipPvPTimer => onSkipPvPTimer.AsObservable();
    public Observable<bool> OnAdChestReiceveWithoutAdValueChanged => onAdChestReiceveWithoutAdValueChanged.AsObservable();
    public Observable<bool> OnForceUpgradeCharacter => onForceUpgradeCharacter.AsObservable();
    public Observable<string> OnStartOffer => onStartOffer.AsObservable();

    /// Switched on, it also ends the waits that run.
    public bool IsChestsTimersSetToZero
    {
        get => isChestsTimersSetToZero;
        set
        {
            isChestsTimersSetToZero = value;
            if (value)
                onEnableChestsZeroTimer.OnNext(Unit.Default);
        }
    }

    public bool IsChestNamesVisible
    {
        get => isChestNamesVisible;
        set => onChestNamesVisibilityChanged.OnNext(isChestNamesVisible = value);
    }

    public bool IsAdPlacementChestReceiveWithoutAdEnabled
    {
        get => isAdPlacementChestReceiveWithoutAdEnabled;
        set => onAdChestReiceveWithoutAdValueChanged.OnNext(isAdPlacementChestReceiveWithoutAdEnabled = value);
    }

    public void AddCurrency(ECurrencyType type, int amount) => onAddCurrency.OnNext(new(type, amount));
    public void ResetCurrency(ECurrencyType type) => onResetCurrency.OnNext(type);
    public void ShowDebugInfo() => onShowDebugInfo.OnNext(Unit.Default);
    public void AddChest(string chestId) => onAddChest.OnNext(chestId);
    public void SkipChestTimer() => onSkipChestTimer.OnNext(Unit.Default);
    public void SkipFarmTimer() => onSkipFarmTimer.OnNext(Unit.Default);
    public void SkipEventTimer() => onSkipEventTimer.OnNext(Unit.Default);
    public void SkipEventTicketsTimer() => onSkipEventTicketsTimer.OnNext(Unit.Default);
    public void SkipShopTimer() => onSkipShopTimer.OnNext(Unit.Default);
    public void SkipPvPTimer(TimeSpan span) => onSkipPvPTimer.OnNext(span);
    public void AddShards(string cardId, int count) => onAddShards.OnNext((cardId, count));
    public void AddCard(string cardId) => onAddCard.OnNext(cardId);
    public void UnlockCards() => onUnlockCards.OnNext(Unit.Default);
    public void ShowForceUpgradeButton(bool isShown) => onForceUpgradeCharacter.OnNext(isShown);
    public void StartOffer(string offerId) => onStartOffer.OnNext(offerId);
}
