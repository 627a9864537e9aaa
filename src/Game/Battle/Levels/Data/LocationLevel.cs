namespace Brakkel.Battle.Levels;

/// <summary>A room, with its map and its enemies.</summary>
public class LocationLevel
{
    /// <summary>The resource path of the map's text.</summary>
    public string map = "";
    public SpawnerData spawner = new();
}
