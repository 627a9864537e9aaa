namespace Modules.Orvel.Serialization;

public interface IStringSerializer : ISerializer
{
    string Serialize(object? value);
    object? Deserialize(string text, Type type);
}
