namespace Brakkel.Modes;

public class EventModeDataVo
{
    public bool Activated;
    public bool CurrentEventSeen = true;
    public int VideosWatched;
    public int CurrentEventIndex;
    public int CurrentEventChapter;
    /// <summary>The end of the event, in local time.</summary>
    public DateTime CurrentEventEndTime;
    /// <summary>The time of the next free tickets, in UTC.</summary>
    public DateTime NextFreeTicketsTime;
    public int CurrentJourneyIndex;
    public int RewardedCups;
    public int JourneysFromLastStep;
    public int SelectedDifficulty;
    public bool AutoBattleEnabled;
    /// <summary>The completed events, by the chapter's index.</summary>
    public Dictionary<int, CompletedChapterEventsInfo>? CompletedEventsInfos;
}
