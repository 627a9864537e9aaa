namespace Brakkel.Battle.Levels;

/// One room: its map, and who comes in it.
public class LocationLevel
{
    /// The resource path of the map's text.
    public string map = "";
    public SpawnerData spawner = new();
}
