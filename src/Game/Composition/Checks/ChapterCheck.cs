using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Composition;

/// Each chapter needs its board on the map, with a place for each level.
static class ChapterCheck
{
    const string Map = "Screens/map.txt";

    public static void Run()
    {
        var boards = Screens.Find(nameof(UiViewsMainMenuLocations))!.GetComponent<UiViewsMainMenuLocations>()!.Locations;
        foreach (var (i, chapter) in DataHub.Instance.Chapter.GetAdventureLocations.Index())
            if (i >= boards.Count)
                ContentReport.Mistake(Map, $"Locations[{i}]", $"The chapter '{chapter.Name}' has no board.");
            else if (boards[i].ButtonsLocationMarker.Count != chapter.Locations.Count)
                ContentReport.Mistake(Map, $"Locations[{i}]", $"The board of '{chapter.Name}' has {boards[i].ButtonsLocationMarker.Count} places for {chapter.Locations.Count} levels.");
    }
}
