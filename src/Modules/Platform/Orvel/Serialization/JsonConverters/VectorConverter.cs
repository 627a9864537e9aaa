using System.Numerics;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Modules.Orvel.Serialization.JsonConverters;

/// <summary>Writes and reads vectors as {"x":1.0,"y":2.0}. It isn't part of the default settings, so it must be added where it is needed.</summary>
public sealed class VectorConverter(bool enableVector2, bool enableVector3, bool enableVector4) : JsonConverter
{
    static readonly string[] names = ["x", "y", "z", "w"];

    public VectorConverter() : this(true, true, true) { }

    public bool EnableVector2 { get; set; } = enableVector2;
    public bool EnableVector3 { get; set; } = enableVector3;
    public bool EnableVector4 { get; set; } = enableVector4;

    public override bool CanConvert(Type objectType) =>
        EnableVector2 && objectType == typeof(Vector2) || EnableVector3 && objectType == typeof(Vector3) || EnableVector4 && objectType == typeof(Vector4);

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer)
    {
        float[]? parts = value switch
        {
            Vector2 v => [v.X, v.Y],
            Vector3 v => [v.X, v.Y, v.Z],
            Vector4 v => [v.X, v.Y, v.Z, v.W],
            _ => null,
        };
        if (parts is null)
        {
            writer.WriteNull();
            return;
        }
        writer.WriteStartObject();
        for (int i = 0; i < parts.Length; i++)
        {
            writer.WritePropertyName(names[i]);
            writer.WriteValue(parts[i]);
        }
        writer.WriteEndObject();
    }

    public override object ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        var members = reader.TokenType == JsonToken.Null ? null : JObject.Load(reader);
        return objectType == typeof(Vector2) ? new Vector2(Part(0), Part(1))
            : objectType == typeof(Vector3) ? new Vector3(Part(0), Part(1), Part(2))
            : new Vector4(Part(0), Part(1), Part(2), Part(3));

        float Part(int i) => members is null ? 0 : (float)(members[names[i]] ?? throw new JsonSerializationException($"A vector has no \"{names[i]}\"."));
    }
}
