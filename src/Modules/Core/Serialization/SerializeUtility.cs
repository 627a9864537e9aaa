using System.Reflection;
using Newtonsoft.Json;

namespace Serialization;

/// What of an object differs from another one, among the fields with an attribute.
public static class SerializeUtility
{
    const BindingFlags All = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// Of the type, or of the nearest base that has it.
    public static FieldInfo? GetDeepField(Type type, string name, BindingFlags flags)
    {
        for (var at = type; at is not null; at = at.BaseType)
            if (at.GetField(name, flags | BindingFlags.DeclaredOnly) is { } found)
                return found;
        return null;
    }

    /// The type's own first, then those of its bases; without those that are never saved.
    public static IEnumerable<FieldInfo> GetDeepFields(Type type, BindingFlags flags)
    {
        for (var at = type; at is not null; at = at.BaseType)
            foreach (var field in at.GetFields(flags | BindingFlags.DeclaredOnly))
                if (!field.IsDefined(typeof(NonSerializedAttribute)))
                    yield return field;
    }

    /// Throws where two of them bear the same name.
    public static Dictionary<string, object?> FindFields(object engineObject, Type? attribute)
    {
        var found = new Dictionary<string, object?>();
        if (attribute is not null)
            foreach (var field in GetDeepFields(engineObject.GetType(), All))
                if (field.IsDefined(attribute, inherit: true))
                    found.Add(field.Name, field.GetValue(engineObject));
        return found;
    }

    /// The values of `instance`, where `original` has others.
    public static List<SerializedField> DiffFields(object original, object instance, Type? attribute)
    {
        var before = FindFields(original, attribute);
        var different = new List<SerializedField>();
        foreach (var (name, value) in FindFields(instance, attribute))
        {
            string json = JsonConvert.SerializeObject(value);
            if (!before.TryGetValue(name, out var old) || JsonConvert.SerializeObject(old) == json)
                continue;
            different.Add(new() { field = name, jsonValue = json });
            CustomDebug.Log($"{name} : {value}");
        }
        return different;
    }
}
