using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Meta;
using R3;

namespace Brakkel.Modes;

/// The timed events: which one runs, and how far the player has come in it.
public interface IEventModeDataService
{
    EventModeDataVo DataVo { get; }
    Observable<Unit> OnEventStarted { get; }
    Observable<Unit> OnEventEnded { get; }
    /// Free ones, from time to time.
    Observable<GivenRewards> OnTicketsAdded { get; }
    int CollectedCups { get; }
    int SelectedDifficulty { get; }

    bool IsCurrentEventActive();
    bool AllRewardsReceived();
    /// A level of the event was won.
    void CompleteLevel();
    void EventSeen();
    GivenRewards ClaimRewards(List<RewardData> rewards);
    void SetAutoBattleEnabled(bool isEnabled);
    /// These may be negative.
    TimeSpan GetTimeToEventEnd();
    TimeSpan GetTimeToFreeTickets();
    TimeSpan GetTimeToNextEventStart();
    EventInfo? GetCurrentEventInfo();
    CompletedChapterEventsInfo? GetChapterEventsCompletionInfo();
    int GetEventTimesCompleted();
}
