using System.Diagnostics.CodeAnalysis;
using Brakkel.Engine;

namespace Modules.Sound;

/// Finds sounds by their keys.
public interface ISoundDictionaryProvider
{
    ISoundConfig? GetSoundConfig(string key);
    bool TryGetSoundConfig(string key, [NotNullWhen(true)] out ISoundConfig? soundConfig);
    void AddSound(string key, SoundClip clip, int? limiter, bool replaceIfExists);
    void AddSound(string key, ISoundConfig config, bool replaceIfExists);
    /// Among the preset and added sounds; the added dictionaries do not count.
    bool ContainsSound(string key);
    void AddDictionary(InterchangeableSoundConfigsHolder? configHolder);
    void RemoveDictionary(InterchangeableSoundConfigsHolder? configHolder);
}
