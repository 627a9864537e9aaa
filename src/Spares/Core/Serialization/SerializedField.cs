using System.Reflection;
using Newtonsoft.Json;

namespace Serialization;

/// <summary>The value of a field, which can be applied to another object of the same type.</summary>
public sealed class SerializedField
{
    public string field = "";
    public string jsonValue = "";

    /// <summary>Does nothing when the object has no such field, or when the value doesn't fit.</summary>
    public void ApplyValue(object? obj)
    {
        if (obj is null || SerializeUtility.GetDeepField(obj.GetType(), field, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic) is not { } found)
            return;
        try
        {
            if (JsonConvert.DeserializeObject(jsonValue, found.FieldType) is { } value)
                found.SetValue(obj, value);
        }
        catch (JsonException)
        {
        }
    }
}
