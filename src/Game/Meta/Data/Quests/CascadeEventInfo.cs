namespace Brakkel.Meta;

/// <summary>An event that consists of a chain of quests.</summary>
public class CascadeEventInfo
{
    public string EventId = "";
    public List<QuestInfo> EventsQuests = [];
}
