using Brakkel.Engine;
using Flags = Modules.Sound.SoundConfigPropertyFlags;

namespace Modules.Sound;

/// <summary>A sound clip with the settings for playing it. If it has a template, all settings that aren't in `Mask` come from the template.</summary>
public class SoundConfig : DataAsset, ISoundConfig
{
    bool isReferencedAsset;
    SoundConfigTemplate? template;
    SoundClip? clip;

    SoundType soundType;
    MixerGroup? outputGroup;
    bool loop;
    int priority = 128;
    float volume = 1;
    float pitch = 1;
    float stereoPan;
    float spatialBlend;
    float dopplerLevel = 1;
    int spread;
    SoundRolloff rolloffMode;
    float minDistance = 1;
    float maxDistance = 500;
    bool canBeStoppedAutomatically = true;
    int soundLimit = -1;

    SoundReferencedModel soundReferencedModel = new();
    Flags overrideMask;

    public SoundConfigTemplate? Template => template;
    public Flags Mask { get => overrideMask; set => overrideMask = value; }

    public MixerGroup? OutputGroup { get => Get(outputGroup, Flags.OutputGroup, static t => t.OutputGroup); set => Set(out outputGroup, value, Flags.OutputGroup); }
    public bool Loop { get => Get(loop, Flags.Loop, static t => t.Loop); set => Set(out loop, value, Flags.Loop); }
    public int Priority { get => Get(priority, Flags.Priority, static t => t.Priority); set => Set(out priority, value, Flags.Priority); }
    public float Volume { get => Get(volume, Flags.Volume, static t => t.Volume); set => Set(out volume, value, Flags.Volume); }
    public float Pitch { get => Get(pitch, Flags.Pitch, static t => t.Pitch); set => Set(out pitch, value, Flags.Pitch); }
    public float StereoPan { get => Get(stereoPan, Flags.StereoPan, static t => t.StereoPan); set => Set(out stereoPan, value, Flags.StereoPan); }
    public float SpatialBlend { get => Get(spatialBlend, Flags.SpatialBlend, static t => t.SpatialBlend); set => Set(out spatialBlend, value, Flags.SpatialBlend); }
    public float DopplerLevel { get => Get(dopplerLevel, Flags.DopplerLevel, static t => t.DopplerLevel); set => Set(out dopplerLevel, value, Flags.DopplerLevel); }
    public int Spread { get => Get(spread, Flags.Spread, static t => t.Spread); set => Set(out spread, value, Flags.Spread); }
    public SoundRolloff RolloffMode { get => Get(rolloffMode, Flags.RolloffMode, static t => t.RolloffMode); set => Set(out rolloffMode, value, Flags.RolloffMode); }
    public float MinDistance { get => Get(minDistance, Flags.MinDistance, static t => t.MinDistance); set => Set(out minDistance, value, Flags.MinDistance); }
    public float MaxDistance { get => Get(maxDistance, Flags.MaxDistance, static t => t.MaxDistance); set => Set(out maxDistance, value, Flags.MaxDistance); }
    public SoundType TypeOfSound { get => Get(soundType, Flags.SoundType, static t => t.SoundType); set => Set(out soundType, value, Flags.SoundType); }
    public int SoundLimit { get => Get(soundLimit, Flags.SoundLimit, static t => t.SoundLimit); set => Set(out soundLimit, value, Flags.SoundLimit); }
    public bool CanBeStoppedAutomatically => Get(canBeStoppedAutomatically, Flags.CanBeStoppedAutomatically, static t => t.CanBeStoppedAutomatically);

    public bool IsReferencedAsset => isReferencedAsset;
    public bool ShouldPreloadReferenced => soundReferencedModel.ShouldBePreloaded;
    public bool OnlyManualUnloadReferenced => soundReferencedModel.OnlyManualUnload;
    public bool IsValidConfig => clip is not null || soundReferencedModel.IsValid;

    public void Initialize(SoundClip currentClip) => clip = currentClip;

    public Task<SoundClip?> GetClip() => isReferencedAsset ? soundReferencedModel.GetClip() : Task.FromResult(clip);

    public void LoadReferencedAsset() => _ = soundReferencedModel.LoadReferencedAsync();

    public void UnloadReferencedAsset() => soundReferencedModel.UnloadReferenced();

    T Get<T>(T own, Flags setting, Func<SoundConfigTemplate, T> shared) => template is null || (overrideMask & setting) != 0 ? own : shared(template);

    void Set<T>(out T own, T value, Flags setting)
    {
        own = value;
        overrideMask |= setting;
    }
}
