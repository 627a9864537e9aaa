namespace Brakkel.Meta;

public class CascadeEventDataVo
{
    public bool Active;
    /// Local time; of the last event while none runs.
    public DateTime CurrentEventEndTime;
    public int CurrentEventIndex;
    public int CurrentQuestIndex;
    public int CurrentQuestStep;
}
