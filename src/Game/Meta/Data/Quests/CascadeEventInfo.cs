namespace Brakkel.Meta;

/// A chain of quests.
public class CascadeEventInfo
{
    public string EventId = "";
    public List<QuestInfo> EventsQuests = [];
}
