using Newtonsoft.Json;

namespace Brakkel.Battle.Levels;

/// <summary>A block of a <see cref="MapData"/>.</summary>
public class Tile
{
    [JsonProperty("name")] public string? Name;
    [JsonProperty("x")] public int X;
    [JsonProperty("y")] public int Y;
    [JsonProperty("rotation")] public int Rotation;
    [JsonProperty("flags")] public int Flags;
    [JsonProperty("parameters")] public float[]? Parameters;
}
