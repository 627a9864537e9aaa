using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Tests;

namespace Brakkel.Gallery;

/// The squad walks over the traps of a campaign's room.
abstract class TrapScene(string title, string map) : GalleryScene
{
    public override string Name => $"Enemies: {title}";
    public override float BestMoment => 4;

    public override void Open()
    {
        LevelStage.Open();
        var (chapter, location, room) = Find();
        var levels = ServicesHub.Instance.LevelService;
        levels.SetLocation(CurrentLevelData.CreateLocation(location, room, 0, chapter.Theme));
        levels.StartLevel();
        LevelStage.Call("Hammer", "Warrior");
        new SceneObject("Guide").AddComponent<Guide>();
    }

    (LocationsData Chapter, Location Location, int Room) Find()
    {
        foreach (var chapter in DataHub.Instance.Chapter.GetAdventureLocations)
            foreach (var location in chapter.Locations)
                for (int room = 0; room < location.LevelsCount; room++)
                    if (location.GetMapPath(room).EndsWith(map, StringComparison.Ordinal))
                        return (chapter, location, room);
        throw new InvalidOperationException($"No level has the room {map}.");
    }
}

sealed class SpikesScene() : TrapScene("spikes", "SpikeWalk");
sealed class VentsScene() : TrapScene("vents", "SteamAlley");
sealed class PressesScene() : TrapScene("presses", "Ratchet");
