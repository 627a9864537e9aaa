namespace Brakkel.Core;

/// A file below a folder "StreamingAssets", taken as it is.
public sealed class AssetStreaming(string path) : Asset
{
    internal const string STREAMING_ASSETS_FOLDER = "StreamingAssets/";

    byte[]? loadedWWW;

    public string FullPath => path;

    /// Empty for what lies elsewhere.
    public string StreamingAssetPath { get; } = path.IndexOf(STREAMING_ASSETS_FOLDER, StringComparison.Ordinal) is >= 0 and var at
        ? PathUtils.AppendPathComponent(PathUtils.GetDataRoot(), path[(at + STREAMING_ASSETS_FOLDER.Length)..])
        : "";

    /// The same for players that want an address.
    public string CachedWWWStreamingAssetPath =>
        StreamingAssetPath.Length == 0 ? "" : PathUtils.AppendWwwJarPrefix(PathUtils.AppendWwwFilePrefix(StreamingAssetPath));

    public override bool IsLoaded => loadedWWW is not null;

    public override void Load()
    {
        if (!IsLoaded && StreamingAssetPath.Length > 0)
            Take(() => File.ReadAllBytes(StreamingAssetPath));
    }

    public override void LoadAsync(Action? callback)
    {
        if (IsLoaded)
            return;
        if (StreamingAssetPath.Length == 0)
        {
            callback?.Invoke();
            return;
        }
        var reading = Task.Run(() => File.ReadAllBytes(StreamingAssetPath));
        reading.StartRoutine(() =>
        {
            Take(() => reading.GetAwaiter().GetResult());
            callback?.Invoke();
        });
    }

    void Take(Func<byte[]> read)
    {
        try
        {
            loadedWWW = read();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            CustomDebug.LogError("AssetLink Error WWW :: " + error.Message);
        }
    }

    public override bool Unload()
    {
        bool isFreed = IsLoaded;
        loadedWWW = null;
        return isFreed;
    }

    /// The file's bytes; null if it cannot be read.
    public byte[]? GetWWW()
    {
        Load();
        return loadedWWW;
    }

    public void GetWWWAsync(Action<byte[]?> callback)
    {
        if (IsLoaded)
            callback(loadedWWW);
        else
            LoadAsync(() => callback(loadedWWW));
    }
}
