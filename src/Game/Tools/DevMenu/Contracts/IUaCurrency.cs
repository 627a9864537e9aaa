using Brakkel.Meta;
using R3;

namespace Brakkel.Tools.DevMenu;

/// Gifts and skipped waits. Cards, chests and offers are named by their ids; their own services do what is asked here.
public interface IUaCurrency
{
    /// The amount may be negative.
    Observable<CurrencyVo> OnAddCurrency { get; }
    Observable<ECurrencyType> OnResetCurrency { get; }
    Observable<Unit> OnShowDebugInfo { get; }
    Observable<Unit> OnSkipChestTimer { get; }
    Observable<(string cardId, int count)> OnAddShards { get; }
    Observable<string> OnAddCard { get; }
    Observable<bool> OnChestNamesVisibilityChanged { get; }
    Observable<Unit> OnEnableChestsZeroTimer { get; }
    Observable<Unit> OnUnlockCards { get; }
    Observable<string> OnAddChest { get; }
    Observable<Unit> OnSkipFarmTimer { get; }
    Observable<Unit> OnSkipEventTimer { get; }
    Observable<Unit> OnSkipEventTicketsTimer { get; }
    Observable<Unit> OnSkipShopTimer { get; }
    Observable<TimeSpan> OnSkipPvPTimer { get; }
    Observable<bool> OnAdChestReiceveWithoutAdValueChanged { get; }
    Observable<bool> OnForceUpgradeCharacter { get; }
    Observable<string> OnStartOffer { get; }

    /// New chests are ready at once.
    bool IsChestsTimersSetToZero { get; }
    bool IsChestNamesVisible { get; }
    bool IsAdPlacementChestReceiveWithoutAdEnabled { get; }
}
