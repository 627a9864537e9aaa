using Brakkel.Engine;

namespace Brakkel.Core;

/// A template, data asset, picture or sound below a folder "Resources".
public sealed class AssetResource(string path) : Asset
{
    internal const string RESOURCE_FOLDER = "Resources/";

    object? loadedAsset;

    public string FullPath => path;

    /// Empty for what lies elsewhere.
    public string ResourcePath { get; } = path.IndexOf(RESOURCE_FOLDER, StringComparison.Ordinal) is >= 0 and var at
        ? Path.ChangeExtension(path[(at + RESOURCE_FOLDER.Length)..], null)
        : "";

    public override bool IsLoaded => loadedAsset is not null;

    public override void Load() => loadedAsset ??= Brakkel.Engine.Assets.Load(ResourcePath, Kind());

    public override void LoadAsync(Action? callback)
    {
        if (IsLoaded)
            return;
        Load();
        callback?.Invoke();
    }

    /// Templates stay in memory.
    public override bool Unload()
    {
        bool isFreed = loadedAsset is not (null or SceneObject);
        loadedAsset = null;
        return isFreed;
    }

    public object? GetAsset()
    {
        Load();
        return loadedAsset;
    }

    public void GetAssetAsync(Action<object?> callback) => callback(GetAsset());

    /// A copy of a template; anything else is shared.
    public object? GetInstance() => GetAsset() is SceneObject template ? Scenery.Instantiate(template) : loadedAsset;

    public void GetInstanceAsync(Action<object?> callback) => callback(GetInstance());

    /// The first folder says what lies in it.
    Type Kind() => ResourcePath.Split('/')[0].ToLowerInvariant() switch
    {
        "data" => typeof(DataAsset),
        "art" => typeof(Sprite),
        "sounds" or "music" => typeof(SoundClip),
        _ => typeof(SceneObject),
    };
}
