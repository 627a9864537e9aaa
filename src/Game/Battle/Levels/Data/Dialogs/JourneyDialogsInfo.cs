using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

public class JourneyDialogsInfo : IWholeContent
{
    /// <summary>The name of the level's asset.</summary>
    public string journey = "";
    public List<RoomDialogsInfo> roomDialogsInfo = [];

    public static List<string> AllJourneysNames =>
        [.. DataHub.Instance.Chapter.GetAdventureLocations.SelectMany(c => c.Locations).Select(l => l.Name)];

    /// <summary>Returns the key of a phrase's text. The phrases are numbered across all rooms of the level.</summary>
    public static string TextOf(string journey, int phrase) => $"Dialog_{journey}_{phrase}";

    public string? FindFault() => !AllJourneysNames.Contains(journey) ? $"There is no level '{journey}'."
        : Enumerable.Range(0, roomDialogsInfo.Sum(static room => room.phrasesBy.Count))
            .Select(phrase => Known.FindFault(Named.Text, TextOf(journey, phrase))).FirstOrDefault(static fault => fault is not null);
}
