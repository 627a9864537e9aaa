using Brakkel.Engine;

namespace Modules.Sound;

/// <summary>Settings that are shared by several sounds.</summary>
public class SoundConfigTemplate : DataAsset
{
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

    public SoundType SoundType => soundType;
    public MixerGroup? OutputGroup => outputGroup;
    public bool Loop => loop;
    public int Priority => priority;
    public float Volume => volume;
    public float Pitch => pitch;
    public float StereoPan => stereoPan;
    public float SpatialBlend => spatialBlend;
    public float DopplerLevel => dopplerLevel;
    public int Spread => spread;
    public SoundRolloff RolloffMode => rolloffMode;
    public float MinDistance => minDistance;
    public float MaxDistance => maxDistance;
    public bool CanBeStoppedAutomatically => canBeStoppedAutomatically;
    /// <summary>The number of instances of a sound that may play at the same time. There is no limit if it is 0 or less.</summary>
    public int SoundLimit => soundLimit;
}
