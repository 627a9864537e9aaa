using Newtonsoft.Json;

namespace Brakkel.Battle.Levels;

/// <summary>The format in which a room's map is stored. Cells that are only covered by a larger block aren't included.</summary>
public class SerializeLevelData
{
    [JsonProperty("version")] public int Version;
    [JsonProperty("size")] public RoomSize Size;
    [JsonProperty("tiles")] public List<SerializeTile>? Tiles = [];
}
