using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

public class JourneyDialogsInfo
{
    /// The name of the location's asset.
    public string journey = "";
    public List<RoomDialogsInfo> roomDialogsInfo = [];

    public static List<string> AllJourneysNames =>
        [.. DataHub.Instance.Chapter.GetAdventureLocations.SelectMany(c => c.Locations).Select(l => l.Name)];
}
