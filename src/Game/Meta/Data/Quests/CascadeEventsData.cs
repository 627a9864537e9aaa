using System.Globalization;
using Brakkel.Composition;

namespace Brakkel.Meta;

public class CascadeEventsData : TableBasedDataAsset
{
    const string HeaderId = "Event_ID";

    int activateEventsJourney = 2;
    int daysBetweenEvents = 1;
    int eventDurationDays = 3;
    List<CascadeEventInfo> events = [];
    string sheetName = "";

    public int ActivateEventsJourney => activateEventsJourney;
    public int DaysBetweenEvents => daysBetweenEvents;
    public int EventDurationDays => eventDurationDays;
    public List<CascadeEventInfo> Events => events;

    public override async Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset)
    {
        if (await ReadTable(sheetName, sheetNameToGid, 0) is { Length: > 0 } text)
            events = Parse(text);
        return true;
    }

    /// <summary>Each event starts with two header lines. The first line after them contains its id.</summary>
    static List<CascadeEventInfo> Parse(string text)
    {
        var events = new List<CascadeEventInfo>();
        int? headers = null;
        foreach (var (line, cells) in CSVReadUtility.AllLines(text))
        {
            if (cells[0] == HeaderId)
                headers = line + 1;
            if (cells is [""] || line <= headers)
                continue;
            if (headers is not null)
                events.Add(new() { EventId = cells[0] });
            headers = null;
            if (events.Count > 0 && cells[1].Length > 0)
                events[^1].EventsQuests.Add(ReadQuest(cells));
        }
        return events;
    }

    static QuestInfo ReadQuest(string[] cells)
    {
        var quest = new QuestInfo { questId = cells[1], type = QuestType.Kill, count = Number(cells[2]), parameter = cells[3] };
        for (int i = 4; i < 8; i += 2)
            if (Number(cells[i + 1]) is var count && cells[i].Length > 0 && RewardData.Create(cells[i], count) is { } reward)
                quest.QuestRewards.Add(reward);
        return quest;

        static int Number(string cell) => int.Parse(cell, CultureInfo.InvariantCulture);
    }
}
