using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Meta;
using R3;

namespace Brakkel.Modes;

/// <summary>The timed events: which one is running, and how far the player has come in it.</summary>
public interface IEventModeDataService
{
    EventModeDataVo DataVo { get; }
    Observable<Unit> OnEventStarted { get; }
    Observable<Unit> OnEventEnded { get; }
    /// <summary>Notifies when the player has received free tickets, which happens at regular intervals.</summary>
    Observable<GivenRewards> OnTicketsAdded { get; }
    int CollectedCups { get; }
    int SelectedDifficulty { get; }

    bool IsCurrentEventActive();
    bool AllRewardsReceived();
    /// <summary>Called when a level of the event has been won.</summary>
    void CompleteLevel();
    void EventSeen();
    GivenRewards ClaimRewards(List<RewardData> rewards);
    void SetAutoBattleEnabled(bool isEnabled);
    /// <summary>Returns the time until the event ends. Like the two times below, it is negative when the moment has passed.</summary>
    TimeSpan GetTimeToEventEnd();
    TimeSpan GetTimeToFreeTickets();
    TimeSpan GetTimeToNextEventStart();
    EventInfo? GetCurrentEventInfo();
    CompletedChapterEventsInfo? GetChapterEventsCompletionInfo();
    int GetEventTimesCompleted();
}
