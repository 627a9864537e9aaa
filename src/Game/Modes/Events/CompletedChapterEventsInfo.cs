namespace Brakkel.Modes;

public class CompletedChapterEventsInfo
{
    public bool AllCompletedOnce;
    /// <summary>How often each event was completed, by the event's index.</summary>
    public Dictionary<int, EventCompletionInfo>? EventCompletionInfos;
}
