using Brakkel.Engine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Modules.Orvel.Serialization.JsonConverters;

/// <summary>Writes and reads colours as {"a":1.0,"r":0.5,"g":0.25,"b":1.0}. The type with one byte per channel has the same format.</summary>
public sealed class ColorConverter : JsonConverter
{
    public override bool CanConvert(Type objectType) => objectType == typeof(Color) || objectType == typeof(Color32);

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer)
    {
        if (value is null)
        {
            writer.WriteNull();
            return;
        }
        var color = value is Color32 bytes ? (Color)bytes : (Color)value;
        writer.WriteStartObject();
        foreach (var (name, channel) in (ReadOnlySpan<(string, float)>)[("a", color.A), ("r", color.R), ("g", color.G), ("b", color.B)])
        {
            writer.WritePropertyName(name);
            writer.WriteValue(channel);
        }
        writer.WriteEndObject();
    }

    public override object ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        var color = Color.Clear;
        if (reader.TokenType != JsonToken.Null)
        {
            var members = JObject.Load(reader);
            color = new(Channel("r"), Channel("g"), Channel("b"), Channel("a"));

            float Channel(string name) => (float)(members[name] ?? throw new JsonSerializationException($"A colour has no \"{name}\"."));
        }
        return objectType == typeof(Color32) ? (Color32)color : color;
    }
}
