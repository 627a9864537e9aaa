namespace Brakkel.Core;

/// <summary>A link to an asset, by its GUID or its path. The asset can be a resource or a streaming asset, or may not exist.</summary>
public sealed class AssetLink : Asset
{
    public string assetGUID = "";
    string fullPath = "";
    AssetResource? resource;
    AssetStreaming? streaming;

    AssetLink() { }

    public AssetLink(string path) => fullPath = path;

    /// <summary>Empty when the GUID is unknown.</summary>
    public string FullPath => fullPath.Length > 0 || assetGUID.Length == 0 ? fullPath : fullPath = GUIDMapper.GUIDToAssetPath(assetGUID);

    public bool IsAssetExists => FullPath.Length > 0;

    /// <summary>The file name without folder and extension.</summary>
    public string Name => Path.GetFileNameWithoutExtension(FullPath);

    public string ResourcePath => Resource.ResourcePath;
    public string StreamingAssetPath => Streaming.StreamingAssetPath;
    public string CachedWWWStreamingAssetPath => Streaming.CachedWWWStreamingAssetPath;

    public bool IsResource => ResourcePath.Length > 0;
    public bool IsStreamingAsset => StreamingAssetPath.Length > 0;

    public override bool IsLoaded => Target.IsLoaded;
    public override void Load() => Target.Load();
    public override void LoadAsync(Action? callback) => Target.LoadAsync(callback);
    public override bool Unload() => Target.Unload();

    public object? GetAsset() => Resource.GetAsset();
    public void GetAssetAsync(Action<object?> callback) => Resource.GetAssetAsync(callback);
    public object? GetInstance() => Resource.GetInstance();
    public void GetInstanceAsync(Action<object?> callback) => Resource.GetInstanceAsync(callback);
    public byte[]? GetWWW() => Streaming.GetWWW();
    public void GetWWWAsync(Action<byte[]?> callback) => Streaming.GetWWWAsync(callback);

    AssetResource Resource => resource ??= new(FullPath);
    AssetStreaming Streaming => streaming ??= new(FullPath);
    Asset Target => IsResource ? Resource : Streaming;
}
