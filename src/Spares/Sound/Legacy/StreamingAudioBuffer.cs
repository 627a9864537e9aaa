using Brakkel.Core;
using Brakkel.Engine;

namespace Modules.Sound.Legacy;

/// <summary>
/// Loads clips from separate files and keeps them in memory. When they take too much of it, unloads clips that aren't playing,
/// beginning with the least recently requested ones. Clips that were requested only once come last.
/// </summary>
public sealed class StreamingAudioBuffer : Component
{
    const string STREAMING_ASSETS_FOLDER = "StreamingAssets";
    const float MB_MULTIPLIER = 9.7e-7f;

    readonly Dictionary<string, BufferItem> cachedClips = [];
    readonly List<string> loadingClips = [];
    string streamingAssetsPath = "";
    float currentBufferSize;
    bool isBufferUnloadingAssets;

    protected override void WhenCreated() => streamingAssetsPath = PathUtils.GetDataRoot();

    /// <summary>
    /// Loads a clip and passes it to the callback, or null if the file can't be read. While a clip is loading, further requests
    /// for it are ignored, and their callbacks are never called.
    /// </summary>
    public void LoadClip(string clipName, string clipPath, bool isStreaming, Action<SoundClip?>? onFinish)
    {
        if (cachedClips.TryGetValue(clipName, out var cached))
        {
            cachedClips[clipName] = cached with { LastLoadTime = (float)Clock.RealTime };
            onFinish?.Invoke(cached.Clip);
            return;
        }
        if (loadingClips.Contains(clipName))
            return;
        loadingClips.Add(clipName);
        this.StartRoutine(LoadClipRoutine(clipName, clipPath, onFinish));
    }

    IEnumerable<Wait?> LoadClipRoutine(string clipName, string clipPath, Action<SoundClip?>? onFinish)
    {
        int at = clipPath.IndexOf(STREAMING_ASSETS_FOLDER, StringComparison.Ordinal);
        string path = streamingAssetsPath + (at < 0 ? clipPath : clipPath[(at + STREAMING_ASSETS_FOLDER.Length)..]);
        var reading = Task.Run(() => Read(clipName, path));
        yield return Wait.Until(() => reading.IsCompleted);
        loadingClips.Remove(clipName);
        if (!reading.IsCompletedSuccessfully)
        {
            CustomDebug.LogError($"{clipName} cannot be loaded: {reading.Exception?.InnerException?.Message}");
            onFinish?.Invoke(null);
            yield break;
        }
        var (clip, size) = reading.Result;
        cachedClips[clipName] = new(clip, size);
        onFinish?.Invoke(clip);
        IncreaseBufferSize(size);
    }

    static (SoundClip Clip, float Size) Read(string name, string path)
    {
        byte[] file = File.ReadAllBytes(path);
        return (SoundFiles.Read(name, file), file.Length * MB_MULTIPLIER);
    }

    public void IncreaseBufferSize(float newAudioClipSize)
    {
        currentBufferSize += newAudioClipSize;
        if (currentBufferSize > ZqSoundsSettings.Instance.MaxBufferSize)
            UnloadAssets();
    }

    public bool IsBufferUnloadingAssets
    {
        get => isBufferUnloadingAssets;
        set
        {
            if (value)
                UnloadAssets();
            else
                isBufferUnloadingAssets = false;
        }
    }

    public void UnloadAssets()
    {
        if (isBufferUnloadingAssets)
            return;
        isBufferUnloadingAssets = true;
        UnloadAssetsFromBuffer();
        isBufferUnloadingAssets = false;
    }

    void UnloadAssetsFromBuffer()
    {
        var used = SoundsManager.GetUsedAudioClipNames();
        float size = 0, delay = 0;
        foreach (var (name, item) in cachedClips.OrderBy(static c => c.Value.LastLoadTime).ToList())
        {
            if (used.Contains(name))
                continue;
            UnloadClip(name, delay);
            delay += ZqSoundsSettings.Instance.DelayToUnloadClip;
            size += item.MemorySize;
            if (size > ZqSoundsSettings.Instance.ClipsSizeToUnload)
                return;
        }
    }

    /// <summary>Removes a clip from the buffer immediately, and frees its memory after `time` seconds.</summary>
    public void UnloadClip(string audioClipNameToUnload, float time)
    {
        if (!cachedClips.Remove(audioClipNameToUnload, out var item))
            return;
        currentBufferSize -= item.MemorySize;
        this.StartRoutine(Unload());

        IEnumerable<Wait?> Unload()
        {
            if (time > 0)
                yield return Wait.Seconds(time);
            item.Clip.Unload();
        }
    }
}
