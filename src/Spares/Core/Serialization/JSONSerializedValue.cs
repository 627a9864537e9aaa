using System.Runtime.Serialization;
using Newtonsoft.Json;

namespace Serialization;

/// <summary>A value of any type that can be saved. It is stored as JSON text together with the name of its type.</summary>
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

    /// <summary>Serialises the value again, because its content may have changed since it was set.</summary>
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
