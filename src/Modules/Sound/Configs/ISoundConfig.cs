using Brakkel.Engine;

namespace Modules.Sound;

/// <summary>A sound clip with the settings for playing it.</summary>
public interface ISoundConfig
{
    MixerGroup? OutputGroup { get; set; }
    bool Loop { get; set; }
    int Priority { get; set; }
    float Volume { get; set; }
    float Pitch { get; set; }
    float StereoPan { get; set; }
    float SpatialBlend { get; set; }
    float DopplerLevel { get; set; }
    int Spread { get; set; }
    SoundRolloff RolloffMode { get; set; }
    float MinDistance { get; set; }
    float MaxDistance { get; set; }
    bool ShouldPreloadReferenced { get; }
    SoundType TypeOfSound { get; set; }
    bool IsReferencedAsset { get; }
    bool OnlyManualUnloadReferenced { get; }
    bool CanBeStoppedAutomatically { get; }
    int SoundLimit { get; set; }
    bool IsValidConfig { get; }

    void Initialize(SoundClip currentClip);
    Task<SoundClip?> GetClip();
    void LoadReferencedAsset();
    void UnloadReferencedAsset();
}
