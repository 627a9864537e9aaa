using Newtonsoft.Json;
using Newtonsoft.Json.Bson;

namespace Modules.Orvel.Serialization;

/// <summary>Serialises values as BSON (binary JSON). In text form, the bytes are encoded as Base64.</summary>
public class BsonDataSerializer(JsonSerializerSettings? settings = null) : JsonDataSerializerBase(settings), IStreamSerializer, IStringSerializer
{
    public virtual void Serialize(Stream stream, object? value)
    {
        using var writer = new BsonDataWriter(stream);
        CreateDefaultSerializer().Serialize(writer, value);
    }

    public virtual object? Deserialize(Stream stream, Type type)
    {
        using var reader = new BsonDataReader(stream);
        return CreateDefaultSerializer().Deserialize(reader, type);
    }

    public virtual string Serialize(object? value)
    {
        using var memory = new MemoryStream();
        Serialize(memory, value);
        return Convert.ToBase64String(memory.ToArray());
    }

    public virtual object? Deserialize(string text, Type type) => Deserialize(new MemoryStream(Convert.FromBase64String(text)), type);
}
