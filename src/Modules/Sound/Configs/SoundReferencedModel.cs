using Brakkel.Core;
using Brakkel.Engine;

namespace Modules.Sound;

/// <summary>A clip that is loaded when it is first needed.</summary>
public class SoundReferencedModel
{
    AssetLink assetReference = new("");
    bool onlyManualUnload;
    bool shouldBePreloaded;
    SoundClip? audioClip;

    /// <summary>Whether the clip stays loaded until code unloads it. Otherwise it is unloaded after it has been played.</summary>
    public bool OnlyManualUnload => onlyManualUnload;
    public bool ShouldBePreloaded => shouldBePreloaded;
    public bool IsValid => assetReference.IsAssetExists;

    /// <summary>Returns the clip and loads it if necessary. Returns null if the reference is invalid or doesn't refer to a sound.</summary>
    public async Task<SoundClip?> GetClip()
    {
        if (audioClip is not null)
            return audioClip;
        if (!assetReference.IsLoaded)
            await LoadReferencedAsync();
        if (assetReference.GetAsset() is not SoundClip loaded)
        {
            Log.Error($"What a sound refers to is no sound: '{assetReference.FullPath}'.");
            return null;
        }
        return audioClip = loaded;
    }

    public Task<SoundClip?> LoadReferencedAsync()
    {
        var loading = new TaskCompletionSource<SoundClip?>();
        assetReference.GetAssetAsync(asset => loading.SetResult(asset as SoundClip));
        return loading.Task;
    }

    public void UnloadReferenced()
    {
        if (assetReference.IsLoaded)
            assetReference.Unload();
        audioClip = null;
    }
}
