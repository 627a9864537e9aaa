namespace Brakkel.Engine;

/// Everything that is loaded by resource path: the path below `content/` without its ending, in any case.
/// An asset is loaded once and shared. A miss or a wrong kind gives null.
public static class Assets
{
    static readonly Dictionary<Type, Func<string, object?>> loaders = [];
    static readonly Dictionary<(Type, string), object> loaded = [];

    /// Says how assets of a kind are loaded. Classes derived from it are loaded the same way.
    public static void Teach<T>(Func<string, T?> load) where T : class => loaders[typeof(T)] = load;

    public static T? Load<T>(string? path) where T : class
    {
        if (string.IsNullOrEmpty(path) || path.Contains("..") || Path.IsPathRooted(path))
            return null;
        var key = (typeof(T), path.ToLowerInvariant());
        if (loaded.TryGetValue(key, out var known))
            return (T)known;
        for (var kind = typeof(T); kind is not null; kind = kind.BaseType)
            if (loaders.TryGetValue(kind, out var load))
            {
                if (load(path) is not T asset)
                    return null;
                loaded[key] = asset;
                return asset;
            }
        throw new InvalidOperationException($"Nobody knows how to load a {typeof(T).Name}.");
    }

    /// Forgets what has been loaded; the files are read again at the next call.
    public static void Clear() => loaded.Clear();
}
