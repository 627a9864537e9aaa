namespace Brakkel.Engine;

/// Everything that is loaded by resource path: the path below `content/` without its ending, in any case.
/// An asset is loaded once and shared. A miss or a wrong kind gives null.
public static class Assets
{
    /// How assets of a kind are loaded; classes derived from it are loaded the same way.
    static readonly Dictionary<Type, Func<string, object?>> loaders = new()
    {
        [typeof(DataAsset)] = LoadData,
        [typeof(SceneObject)] = Templates.Load,
        [typeof(Sprite)] = SpriteFiles.Load,
        [typeof(SoundClip)] = Sounds.Load,
        [typeof(TreePlan)] = TreePlan.Load,
        [typeof(string)] = path => ContentFiles.Find(path) is { } file ? File.ReadAllText(file) : null,
    };
    static readonly Dictionary<(Type, string), object> loaded = [];

    public static bool CanLoad(Type type) => typeof(Component).IsAssignableFrom(type) || type != typeof(string) && Loader(type) is not null;

    public static T? Load<T>(string? path) where T : class => (T?)Load(path, typeof(T));

    public static object? Load(string? path, Type type)
    {
        if (string.IsNullOrEmpty(path) || path.Contains("..", StringComparison.Ordinal) || Path.IsPathRooted(path))
            return null;
        if (typeof(Component).IsAssignableFrom(type))
            return Load<SceneObject>(path)?.GetComponent(type);
        var load = Loader(type) ?? throw new InvalidOperationException($"Nobody knows how to load a {type.Name}.");
        string key = path.ToLowerInvariant();
        if (!loaded.TryGetValue((load.Kind, key), out var asset))
        {
            asset = Read(load, path);
            if (asset is null)
                return null;
            loaded[(load.Kind, key)] = asset;
        }
        return type.IsInstanceOfType(asset) ? asset : null;
    }

    /// A file that cannot be read is as good as none.
    static object? Read(Way load, string path)
    {
        try
        {
            return load.Call(path);
        }
        catch (Exception error) when (error is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            Log.Error(error.Message);
            return null;
        }
    }

    /// Forgets what has been loaded; the files are read again at the next call.
    public static void Clear() => loaded.Clear();

    static Way? Loader(Type type)
    {
        for (var kind = type; kind is not null; kind = kind.BaseType)
            if (loaders.TryGetValue(kind, out var call))
                return new(kind, call);
        return null;
    }

    sealed record Way(Type Kind, Func<string, object?> Call);

    static object? LoadData(string path)
    {
        if (ContentFiles.Find(path, ".json") is not { } file)
            return null;
        using var json = ContentFiles.Parse(file);
        string name = json.RootElement.TryGetProperty("class", out var c) ? c.GetString()! : Path.GetFileNameWithoutExtension(file);
        if (DataClasses.Find(name, typeof(DataAsset)) is not { } type)
        {
            ContentReport.Unwritten(name);
            return null;
        }
        var asset = (DataAsset)Activator.CreateInstance(type, nonPublic: true)!;
        asset.Name = Path.GetFileNameWithoutExtension(file);
        // Assets may name each other in a circle: the second look finds the first one's object.
        loaded[(typeof(DataAsset), path.ToLowerInvariant())] = asset;
        new FieldBinder(path + ".json").Fill(asset, json.RootElement);
        asset.WhenLoaded();
        return asset;
    }
}
