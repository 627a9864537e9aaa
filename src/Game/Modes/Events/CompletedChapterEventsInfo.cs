namespace Brakkel.Modes;

public class CompletedChapterEventsInfo
{
    public bool AllCompletedOnce;
    /// By event.
    public Dictionary<int, EventCompletionInfo>? EventCompletionInfos;
}
