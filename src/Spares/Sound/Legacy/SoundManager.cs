using Brakkel.Core;

namespace Modules.Sound.Legacy;

/// <summary>An early form of the newer sound module, which contains only its settings.</summary>
public sealed class SoundManager : SingletonComponent<SoundManager>
{
    SoundConfigsHolder? presetSoundConfigs;

    public Dictionary<string, ISoundConfig> SoundConfigs { get; } = [];
    public Dictionary<string, int> SoundLimiter { get; } = [];
    public SoundConfigsHolder? PresetSoundConfigs => presetSoundConfigs;
}
