using Brakkel.Engine;

namespace Brakkel.Core;

/// <summary>A template, data asset, picture or sound whose path contains "Resources/". What follows that is its path in the content folder.</summary>
public sealed class AssetResource(string path) : Asset
{
    internal const string RESOURCE_FOLDER = "Resources/";

    object? loadedAsset;

    public string FullPath => path;

    /// <summary>The path in the content folder, without extension. Empty when the full path doesn't contain "Resources/".</summary>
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

    /// <summary>Returns false for templates, because they stay in memory.</summary>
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

    /// <summary>Returns a new copy of a template. All other assets are shared.</summary>
    public object? GetInstance() => GetAsset() is SceneObject template ? Scenery.Instantiate(template) : loadedAsset;

    public void GetInstanceAsync(Action<object?> callback) => callback(GetInstance());

    /// <summary>Returns the type of the asset, which depends on the first folder of its path.</summary>
    Type Kind() => ResourcePath.Split('/')[0].ToLowerInvariant() switch
    {
        "data" => typeof(DataAsset),
        "art" => typeof(Sprite),
        "sounds" or "music" => typeof(SoundClip),
        _ => typeof(SceneObject),
    };
}
