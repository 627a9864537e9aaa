using System.Runtime.Serialization;
using Newtonsoft.Json;

namespace Serialization;

/// Keeps a value of any type in what is saved: as JSON text beside the type's name.
[JsonObject(MemberSerialization.OptIn)]
public sealed class JSONSerializedValue
{
    [JsonProperty] string? json, type;
    object? _value;

    public object? Value
    {
        get => _value;
        set => (_value, type, json) = (value, value?.GetType().FullName, value is null ? null : JsonConvert.SerializeObject(value));
    }

    /// The value may have changed inside since it was set.
    [OnSerializing]
    void BeforeSave(StreamingContext _) => Value = _value;

    [OnDeserialized]
    void AfterLoad(StreamingContext _)
    {
        if (!string.IsNullOrEmpty(json))
            Value = JsonConvert.DeserializeObject(json, string.IsNullOrEmpty(type) ? typeof(object) : Find(type));
    }

    static Type Find(string name) =>
        AppDomain.CurrentDomain.GetAssemblies().Select(a => a.GetType(name)).FirstOrDefault(static t => t is not null)
        ?? throw new TypeLoadException($"There is no type '{name}'.");
}
