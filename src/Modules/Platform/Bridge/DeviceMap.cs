namespace Modules.Platform;

/// How a map of texts travels to the device's side: as three arguments, the count, the names and the values.
public static class DeviceMap
{
    public static object?[] Arguments(Dictionary<string, string>? map) => map is null ? [0, null, null] : [map.Count, map.Keys.ToArray(), map.Values.ToArray()];

    /// The other way round, for whoever reads the arguments of a call.
    public static object?[] Join(object?[] arguments) => arguments is [.. var others, int, string[] names, string[] values]
        ? [.. others, names.Zip(values).ToDictionary(p => p.First, p => p.Second)]
        : arguments;
}
