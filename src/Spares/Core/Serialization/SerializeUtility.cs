using System.Reflection;
using Newtonsoft.Json;

namespace Serialization;

/// <summary>Finds out in which fields two objects differ. Only fields with a certain attribute are compared.</summary>
public static class SerializeUtility
{
    const BindingFlags All = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>Returns the field of the type, or of the nearest base class that has it.</summary>
    public static FieldInfo? GetDeepField(Type type, string name, BindingFlags flags)
    {
        for (var at = type; at is not null; at = at.BaseType)
            if (at.GetField(name, flags | BindingFlags.DeclaredOnly) is { } found)
                return found;
        return null;
    }

    /// <summary>Returns the type's own fields, then those of its base classes, without fields that are never saved.</summary>
    public static IEnumerable<FieldInfo> GetDeepFields(Type type, BindingFlags flags)
    {
        for (var at = type; at is not null; at = at.BaseType)
            foreach (var field in at.GetFields(flags | BindingFlags.DeclaredOnly))
                if (!field.IsDefined(typeof(NonSerializedAttribute)))
                    yield return field;
    }

    /// <summary>Returns the values of all fields with this attribute. Throws when two of the fields have the same name.</summary>
    public static Dictionary<string, object?> FindFields(object engineObject, Type? attribute)
    {
        var found = new Dictionary<string, object?>();
        if (attribute is not null)
            foreach (var field in GetDeepFields(engineObject.GetType(), All))
                if (field.IsDefined(attribute, inherit: true))
                    found.Add(field.Name, field.GetValue(engineObject));
        return found;
    }

    /// <summary>Returns the values of `instance` that differ from those of `original`.</summary>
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
