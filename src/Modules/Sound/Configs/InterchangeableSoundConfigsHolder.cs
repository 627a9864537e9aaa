using Brakkel.Engine;

namespace Modules.Sound;

/// <summary>A set of sounds that is added and removed together with a part of the game.</summary>
public class InterchangeableSoundConfigsHolder : DataAsset
{
    SoundDictionary? presetSoundConfigs = [];

    public SoundDictionary? PresetSoundConfigs => presetSoundConfigs;
    public int Size => presetSoundConfigs?.Count ?? 0;

    public void Add(string key, SoundConfig soundConfig)
    {
        if (!(presetSoundConfigs ??= []).TryAdd(key, soundConfig))
            Log.Warning("Config Holder already has an entry with key: " + key);
    }

    public void Remove(string key)
    {
        if (presetSoundConfigs?.Remove(key) != true)
            Log.Warning("There is no entry with this key: " + key);
    }
}
