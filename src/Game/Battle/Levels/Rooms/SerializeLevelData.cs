using Newtonsoft.Json;

namespace Brakkel.Battle.Levels;

/// A room's map as it is written. Cells that a larger block covers are not listed.
public class SerializeLevelData
{
    [JsonProperty("version")] public int Version;
    [JsonProperty("size")] public RoomSize Size;
    [JsonProperty("tiles")] public List<SerializeTile>? Tiles = [];
}
