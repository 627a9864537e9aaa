using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Tests;

namespace Brakkel.Gallery;

/// <summary>A squad that finds its way through one room of the campaign, with everything that awaits it there.</summary>
abstract class RoomOfALevel(string title, string map, int strength, params string[] heroes) : GalleryScene
{
    public override string Name => $"Enemies: {title}";

    public override void Open()
    {
        Luck.Seed(3);
        LevelStage.Open();
        var (chapter, location, room) = Find();
        LevelStage.Start(CurrentLevelData.CreateLocation(location, room, 0, chapter.Theme));
        LevelStage.Call(heroes, strength);
        new SceneObject("Guide").AddComponent<Guide>();
    }

    (LocationsData Chapter, Location Location, int Room) Find()
    {
        foreach (var chapter in DataHub.Instance.Chapter.GetAdventureLocations)
            foreach (var location in chapter.Locations)
                for (int room = 0; room < location.LevelsCount; room++)
                    if (location.GetMapPath(room).EndsWith($"/{map}", StringComparison.Ordinal))
                        return (chapter, location, room);
        throw new InvalidOperationException($"No level has the room {map}.");
    }
}
