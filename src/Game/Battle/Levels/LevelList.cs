using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

/// <summary>Lists the chapters of the campaign with their levels, rooms and enemies.</summary>
public static class LevelList
{
    public static void Write(Action<string> write)
    {
        foreach (var chapter in DataHub.Instance.Chapter.GetAdventureLocations)
        {
            write($"{chapter.Name} ({chapter.Theme})");
            foreach (var location in chapter.Locations)
            {
                write($"  {location.Name}, for a power of {location.RecommendedGroupPower}");
                for (int room = 0; room < location.LevelsCount; room++)
                    write($"    {location.GetMapPath(room)}: {string.Join("; ", location.GetSpawner(room).WavesQueues.Select(Describe))}");
            }
        }
    }

    static string Describe(WavesQueueInfo queue) => string.Join(" / ", queue.SpawnWaves.Select(Describe));

    static string Describe(SpawnWave wave) =>
        string.Join(" + ", wave.mobSpawns.Select(m => $"{m.count} {m.mobId}")) + (wave.repeatTimes > 0 ? $" (x{wave.repeatTimes + 1})" : "");
}
