using System.Globalization;
using Newtonsoft.Json;

namespace Modules.Orvel.Serialization;

public class JsonDataSerializer(JsonSerializerSettings? settings = null) : JsonDataSerializerBase(settings), IStreamSerializer, IStringSerializer
{
    public virtual void Serialize(Stream stream, object? value)
    {
        using var writer = new StreamWriter(stream);
        CreateDefaultSerializer().Serialize(writer, value);
    }

    public virtual object? Deserialize(Stream stream, Type type)
    {
        using var reader = new JsonTextReader(new StreamReader(stream));
        return CreateDefaultSerializer().Deserialize(reader, type);
    }

    public virtual string Serialize(object? value)
    {
        using var writer = new StringWriter(CultureInfo.InvariantCulture);
        CreateDefaultSerializer().Serialize(writer, value);
        return writer.ToString();
    }

    public virtual object? Deserialize(string text, Type type)
    {
        using var reader = new JsonTextReader(new StringReader(text));
        return CreateDefaultSerializer().Deserialize(reader, type);
    }
}
