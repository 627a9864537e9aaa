namespace Brakkel.Engine;

/// Everything that is loaded by resource path: the path below `content/` without its ending, in any case.
/// An asset is loaded once and shared. A miss or a wrong kind gives null.
public static class Assets
{
    /// By kind; classes derived from it stand on the same shelf.
    static readonly Dictionary<Type, Shelf> shelves = new()
    {
        [typeof(DataAsset)] = new(LoadData),
        [typeof(SceneObject)] = new(Templates.Load),
        [typeof(Sprite)] = new(SpriteFiles.Load),
        [typeof(SoundClip)] = new(Sounds.Load),
        [typeof(TreePlan)] = new(TreePlan.Load),
        [typeof(string)] = new(path => ContentFiles.Find(path) is { } file ? File.ReadAllText(file) : null),
    };

    public static bool CanLoad(Type type) => typeof(Component).IsAssignableFrom(type) || type != typeof(string) && ShelfOf(type) is not null;

    /// A file that cannot be read is as good as none; what is wrong with it is told.
    public static T? Load<T>(string? path) where T : class => (T?)Load(path, typeof(T));

    public static object? Load(string? path, Type type)
    {
        try
        {
            return Read(path, type);
        }
        catch (Exception error) when (error is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            ContentReport.Mistake(path!, error);
            return null;
        }
    }

    /// For what the game cannot do without: a file that cannot be read ends it, with the reason.
    public static object? Read(string? path, Type type)
    {
        if (string.IsNullOrEmpty(path) || path.Contains("..", StringComparison.Ordinal) || Path.IsPathRooted(path))
            return null;
        if (typeof(Component).IsAssignableFrom(type))
            return Load<SceneObject>(path)?.GetComponent(type);
        var shelf = ShelfOf(type) ?? throw new InvalidOperationException($"Nobody knows how to load a {type.Name}.");
        if (!shelf.Loaded.TryGetValue(path, out var asset))
        {
            asset = shelf.Load(path);
            if (asset is null)
                return null;
            shelf.Loaded[path] = asset;
        }
        return type.IsInstanceOfType(asset) ? asset : null;
    }

    /// Forgets what has been loaded; the files are read again at the next call.
    public static void Clear()
    {
        foreach (var shelf in shelves.Values)
            shelf.Loaded.Clear();
    }

    static Shelf? ShelfOf(Type type)
    {
        for (var kind = type; kind is not null; kind = kind.BaseType)
            if (shelves.TryGetValue(kind, out var shelf))
                return shelf;
        return null;
    }

    /// How assets of one kind are loaded, and those that have been, by path.
    sealed record Shelf(Func<string, object?> Load)
    {
        public readonly Dictionary<string, object> Loaded = new(StringComparer.OrdinalIgnoreCase);
    }

    static object? LoadData(string path)
    {
        if (ContentFiles.Find(path, ".json") is not { } file)
            return null;
        using var json = ContentFiles.Parse(file);
        string name = json.RootElement.TryGetProperty("class", out var c) ? c.GetString()! : Path.GetFileNameWithoutExtension(file);
        if (DataClasses.Find(name, typeof(DataAsset)) is not { } type)
        {
            ContentReport.Mistake(path + ".json", "class", $"There is no class '{name}'.");
            return null;
        }
        var asset = (DataAsset)Activator.CreateInstance(type, nonPublic: true)!;
        asset.Name = Path.GetFileNameWithoutExtension(file);
        // Assets may name each other in a circle: the second look finds the first one's object.
        shelves[typeof(DataAsset)].Loaded[path] = asset;
        new FieldBinder(path + ".json").Fill(asset, json.RootElement);
        asset.WhenLoaded();
        return asset;
    }
}
