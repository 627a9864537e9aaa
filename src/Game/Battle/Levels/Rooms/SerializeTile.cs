using Newtonsoft.Json;

namespace Brakkel.Battle.Levels;

/// A block in a room's map, by the cell with its smallest numbers.
public class SerializeTile
{
    [JsonProperty("name")] public string? Name;
    [JsonProperty("x")] public int X;
    [JsonProperty("y")] public int Y;
    [JsonProperty("z")] public int Z;
    /// Degrees, around the upright.
    [JsonProperty("rotation")] public int Rotation;
    [JsonProperty("parameters")] public float[]? Parameters;

    public override string ToString() => $"Block {Name} ({X}, {Y}, {Z})";
}
