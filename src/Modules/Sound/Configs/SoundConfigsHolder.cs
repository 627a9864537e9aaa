using Brakkel.Core;
using Brakkel.Engine;

namespace Modules.Sound;

/// <summary>The preset sounds, which are available from the start.</summary>
public class SoundConfigsHolder : ScriptableSingleton<SoundConfigsHolder>
{
    SoundDictionary presetSoundConfigs = [];

    public SoundDictionary PresetSoundConfigs => presetSoundConfigs;
    public int Size => presetSoundConfigs.Count;

    public void Add(string key, SoundConfig soundConfig)
    {
        if (!presetSoundConfigs.TryAdd(key, soundConfig))
            Log.Warning("Config Holder already has an entry with key: " + key);
    }

    public bool IsEveryEntryValid() => presetSoundConfigs.Values.All(static config => config is { IsValidConfig: true });
}
