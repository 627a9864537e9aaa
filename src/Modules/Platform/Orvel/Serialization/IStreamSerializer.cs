namespace Modules.Orvel.Serialization;

/// Both ways close the stream.
public interface IStreamSerializer : ISerializer
{
    void Serialize(Stream stream, object? value);
    object? Deserialize(Stream stream, Type type);
}
