using Newtonsoft.Json;

namespace Brakkel.Battle.Levels;

/// <summary>A block in a room's map. Its position is the covered cell with the smallest coordinates.</summary>
public class SerializeTile
{
    [JsonProperty("name")] public string? Name;
    [JsonProperty("x")] public int X;
    [JsonProperty("y")] public int Y;
    [JsonProperty("z")] public int Z;
    /// <summary>The rotation around the vertical axis, in degrees.</summary>
    [JsonProperty("rotation")] public int Rotation;
    [JsonProperty("parameters")] public float[]? Parameters;

    public override string ToString() => $"Block {Name} ({X}, {Y}, {Z})";
}
