using Brakkel.Battle.Levels;
using Brakkel.Meta;
using R3;

namespace Brakkel.Events;

/// <summary>The events of the player's progress, most of them outside battles.</summary>
public sealed class PlayerEvents
{
    readonly Subject<Unit> onDeckChanged = new();
    readonly Subject<Location> onLocationSelected = new();
    readonly Subject<string> onUnseenCardAdded = new();
    readonly Subject<string> onUnseenCardRemoved = new();
    readonly Subject<ReceivedAwardDto> onAwardTook = new();
    readonly Subject<Unit> onAdsWatched = new();
    readonly Subject<Unit> onReturnInGame = new();
    readonly Subject<TrialMissionData> onTrialMissionCompleted = new();
    readonly Subject<Unit> onGoToUpgradeCard = new();
    readonly Subject<string> onAllLotteryRewardTook = new();
    readonly Subject<Unit> onTutorialCompleted = new();
    readonly Subject<Unit> onGoToEvents = new();
    readonly Subject<LootCurrencyInfo> onLootCurrencyReceivedInGame = new();

    public Observable<Unit> OnDeckChanged => onDeckChanged.AsObservable();
    public void DeckChanged() => onDeckChanged.OnNext(Unit.Default);

    public Observable<Location> OnLocationSelected => onLocationSelected.AsObservable();
    public void LocationSelected(Location location) => onLocationSelected.OnNext(location);

    public Observable<string> OnUnseenCardAdded => onUnseenCardAdded.AsObservable();
    public void UnseedCardAdded(string cardId) => onUnseenCardAdded.OnNext(cardId);

    /// <summary>Raised when the player has looked at a new card.</summary>
    public Observable<string> OnUnseenCardRemoved => onUnseenCardRemoved.AsObservable();
    public void UnseedCardRemoved(string cardId) => onUnseenCardRemoved.OnNext(cardId);

    public Observable<ReceivedAwardDto> OnAwardTook => onAwardTook.AsObservable();
    public void TakeAward(ReceivedAwardDto awardDto) => onAwardTook.OnNext(awardDto);

    public Observable<Unit> OnAdsWatched => onAdsWatched.AsObservable();
    public void CallAdsWatched(Unit unit) => onAdsWatched.OnNext(unit);

    public Observable<Unit> OnReturnInGame => onReturnInGame.AsObservable();
    public void CallReturnInGame(Unit unit) => onReturnInGame.OnNext(unit);

    public Observable<TrialMissionData> OnTrialMissionCompleted => onTrialMissionCompleted.AsObservable();
    public void CompleteTrialMission(TrialMissionData mission) => onTrialMissionCompleted.OnNext(mission);

    public Observable<Unit> OnGoToUpgradeCard => onGoToUpgradeCard.AsObservable();
    public void GoToUpgradeCard() => onGoToUpgradeCard.OnNext(Unit.Default);

    public Observable<string> OnAllLotteryRewardTook => onAllLotteryRewardTook.AsObservable();
    public void TakeAllLotteryReward(string lotteryPatternId) => onAllLotteryRewardTook.OnNext(lotteryPatternId);

    public Observable<Unit> OnTutorialCompleted => onTutorialCompleted.AsObservable();
    public void CompleteTutorial() => onTutorialCompleted.OnNext(Unit.Default);

    public Observable<Unit> OnGoToEvents => onGoToEvents.AsObservable();
    public void GoToEvents() => onGoToEvents.OnNext(Unit.Default);

    public Observable<LootCurrencyInfo> OnLootCurrencyReceivedInGame => onLootCurrencyReceivedInGame.AsObservable();
    public void GiveCurrencyLootInGame(LootCurrencyInfo lootCurrencyInfo) => onLootCurrencyReceivedInGame.OnNext(lootCurrencyInfo);
}
