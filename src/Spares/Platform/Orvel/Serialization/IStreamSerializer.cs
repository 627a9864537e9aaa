namespace Modules.Orvel.Serialization;

/// <summary>Serialises and deserialises values as bytes. Both methods close the stream.</summary>
public interface IStreamSerializer : ISerializer
{
    void Serialize(Stream stream, object? value);
    object? Deserialize(Stream stream, Type type);
}
