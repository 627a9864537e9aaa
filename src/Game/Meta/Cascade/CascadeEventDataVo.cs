namespace Brakkel.Meta;

public class CascadeEventDataVo
{
    public bool Active;
    /// <summary>In local time. When no event is running, this is the end of the last one.</summary>
    public DateTime CurrentEventEndTime;
    public int CurrentEventIndex;
    public int CurrentQuestIndex;
    public int CurrentQuestStep;
}
