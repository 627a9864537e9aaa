using System.Reflection;
using Newtonsoft.Json;

namespace Serialization;

/// A field's value that can be put into another object of the kind.
public sealed class SerializedField
{
    public string field = "";
    public string jsonValue = "";

    /// Nothing changes where there is no such field, or where the value does not fit it.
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
