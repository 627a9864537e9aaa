namespace Brakkel.Modes;

public class EventModeDataVo
{
    public bool Activated;
    public bool CurrentEventSeen = true;
    public int VideosWatched;
    public int CurrentEventIndex;
    public int CurrentEventChapter;
    /// Local time.
    public DateTime CurrentEventEndTime;
    /// UTC.
    public DateTime NextFreeTicketsTime;
    public int CurrentJourneyIndex;
    public int RewardedCups;
    public int JourneysFromLastStep;
    public int SelectedDifficulty;
    public bool AutoBattleEnabled;
    /// By chapter.
    public Dictionary<int, CompletedChapterEventsInfo>? CompletedEventsInfos;
}
