using System.Numerics;
using Brakkel.Battle.Levels;
using Brakkel.Engine;
using Brakkel.Device;
using Brakkel.UI;
using R3;

namespace Brakkel.Events;

/// <summary>The events of a level, from its start until the player leaves it.</summary>
public sealed class LevelEvents
{
    readonly Subject<int> cupsUpdated = new();
    readonly Subject<LevelController> levelStarted = new();
    readonly Subject<LevelCompleteData> levelFinished = new();
    readonly Subject<Unit> chapterFinished = new();
    readonly Subject<Vector3> levelAutoFinish = new();
    readonly Subject<LevelController> roomChanged = new();
    readonly Subject<ILevelController> roomFinished = new();
    readonly Subject<Unit> lastRoomFinished = new();
    readonly Subject<Transform> hitObstacle = new();
    readonly Subject<Unit> lastGatesEntered = new();
    readonly Subject<Unit> onProjectileGroundHit = new();
    readonly Subject<uint> onCardPicked = new();
    readonly Subject<uint> onCardPickViewReadyAfterCardSelected = new();
    readonly Subject<Unit> onCardNotPicked = new();
    readonly Subject<CardPopupType> onShowCardsPopup = new();
    readonly Subject<Unit> onManaLimitReached = new();
    readonly Subject<Unit> onManaChangesPaused = new();
    readonly Subject<Unit> onManaChangesUnpaused = new();
    readonly Subject<int> onRequestEnemyWave = new();
    readonly Subject<Unit> onLevelExit = new();
    readonly Subject<Unit> onDialogAppeared = new();
    readonly Subject<Unit> onResultsClosedAfterLevelFinish = new();
    readonly Subject<HapticEventType> onGameplayHapticRequired = new();
    readonly Subject<LevelCompleteData> onLevelStopped = new();

    /// <summary>Raised with the number of cups collected so far in this level.</summary>
    public Observable<int> OnCupsUpdated => cupsUpdated.AsObservable();
    public void UpdateCups(int count) => cupsUpdated.OnNext(count);

    public Observable<LevelController> LevelStarted => levelStarted.AsObservable();
    public void StartLevel(LevelController controller) => levelStarted.OnNext(controller);

    /// <summary>Raised when the outcome is final. A loss becomes final when the player doesn't take a revive.</summary>
    public Observable<LevelCompleteData> LevelFinished => levelFinished.AsObservable();
    public void FinishLevel(LevelCompleteData data) => levelFinished.OnNext(data);

    public Observable<Unit> ChapterFinished => chapterFinished.AsObservable();
    public void FinishChapter() => chapterFinished.OnNext(Unit.Default);

    /// <summary>Raised when the squad must walk to this point by itself.</summary>
    public Observable<Vector3> LevelAutoFinish => levelAutoFinish.AsObservable();
    public void AutoLevelFinish(Vector3 finishPoint) => levelAutoFinish.OnNext(finishPoint);

    /// <summary>Raised when a room has been built and begins, including the first one.</summary>
    public Observable<LevelController> RoomChanged => roomChanged.AsObservable();
    public void ChangeRoom(LevelController controller) => roomChanged.OnNext(controller);

    /// <summary>Raised when the room is cleared: all enemies that must be killed are dead.</summary>
    public Observable<ILevelController> RoomFinished => roomFinished.AsObservable();
    public void FinishRoom(ILevelController controller) => roomFinished.OnNext(controller);

    public Observable<Unit> LastRoomFinished => lastRoomFinished.AsObservable();
    public void FinishLastRoom() => lastRoomFinished.OnNext(Unit.Default);

    public Observable<Transform> HitObstacle => hitObstacle.AsObservable();
    public void DoHitObstacle(Transform transform) => hitObstacle.OnNext(transform);

    public Observable<Unit> LastGatesEntered => lastGatesEntered.AsObservable();
    public void OnLastGatesEntered() => lastGatesEntered.OnNext(Unit.Default);

    public Observable<Unit> OnProjectileGroundHit => onProjectileGroundHit.AsObservable();
    public void ProjectileGroundHit() => onProjectileGroundHit.OnNext(Unit.Default);

    public Observable<uint> OnCardPicked => onCardPicked.AsObservable();
    public void CardPicked(uint id) => onCardPicked.OnNext(id);

    public Observable<uint> OnCardPickViewReadyAfterCardSelected => onCardPickViewReadyAfterCardSelected.AsObservable();
    public void CardPickViewReadyAfterCardSelected(uint id) => onCardPickViewReadyAfterCardSelected.OnNext(id);

    /// <summary>Raised when there was no card to choose from.</summary>
    public Observable<Unit> OnCardNotPicked => onCardNotPicked.AsObservable();
    public void CardNotPicked() => onCardNotPicked.OnNext(Unit.Default);

    public Observable<CardPopupType> OnShowCardsPopup => onShowCardsPopup.AsObservable();
    public void ShowCardsPopup(CardPopupType type) => onShowCardsPopup.OnNext(type);

    public Observable<Unit> OnManaLimitReached => onManaLimitReached.AsObservable();
    public void ManaLimitReached() => onManaLimitReached.OnNext(Unit.Default);

    public Observable<Unit> OnManaChangesPaused => onManaChangesPaused.AsObservable();
    public void ManaChangesPaused() => onManaChangesPaused.OnNext(Unit.Default);

    public Observable<Unit> OnManaChangesUnpaused => onManaChangesUnpaused.AsObservable();
    public void ManaChangesUnpaused() => onManaChangesUnpaused.OnNext(Unit.Default);

    public Observable<int> OnRequestEnemyWave => onRequestEnemyWave.AsObservable();
    public void RequestEnemyWave(int ind) => onRequestEnemyWave.OnNext(ind);

    /// <summary>Raised when the squad, the enemies and the level have been removed, but before the dropped loot is destroyed.</summary>
    public Observable<Unit> OnLevelExit => onLevelExit.AsObservable();
    public void LevelExit() => onLevelExit.OnNext(Unit.Default);

    public Observable<Unit> OnDialogAppeared => onDialogAppeared.AsObservable();
    public void DialogAppeared() => onDialogAppeared.OnNext(Unit.Default);

    public Observable<Unit> ResultsClosedAfterLevelFinish => onResultsClosedAfterLevelFinish.AsObservable();

    public Observable<HapticEventType> OnGameplayHapticRequired => onGameplayHapticRequired.AsObservable();
    public void PlayGameplayHaptic(HapticEventType type) => onGameplayHapticRequired.OnNext(type);

    /// <summary>Raised when the level is won or lost, before a revive is offered.</summary>
    public Observable<LevelCompleteData> OnLevelStopped => onLevelStopped.AsObservable();
    public void StopLevel(LevelCompleteData completeData) => onLevelStopped.OnNext(completeData);

    /// <summary>Raised when the squad enters an exit of the room.</summary>
    public event Action? OnArcEntered;
    public void ArcEntered() => OnArcEntered?.Invoke();
}
