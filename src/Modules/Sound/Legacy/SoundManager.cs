using Brakkel.Core;

namespace Modules.Sound.Legacy;

/// What the newer module's settings looked like at first.
public sealed class SoundManager : SingletonComponent<SoundManager>
{
    SoundConfigsHolder? presetSoundConfigs;

    public Dictionary<string, ISoundConfig> SoundConfigs { get; } = [];
    public Dictionary<string, int> SoundLimiter { get; } = [];
    public SoundConfigsHolder? PresetSoundConfigs => presetSoundConfigs;
}
