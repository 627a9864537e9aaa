using System.Diagnostics.CodeAnalysis;
using Brakkel.Engine;

namespace Modules.Sound;

/// <summary>Stores sounds and finds them by key.</summary>
public interface ISoundDictionaryProvider
{
    ISoundConfig? GetSoundConfig(string key);
    bool TryGetSoundConfig(string key, [NotNullWhen(true)] out ISoundConfig? soundConfig);
    void AddSound(string key, SoundClip clip, int? limiter, bool replaceIfExists);
    void AddSound(string key, ISoundConfig config, bool replaceIfExists);
    /// <summary>Whether there is a preset or individually added sound with this key. Doesn't look in the added dictionaries.</summary>
    bool ContainsSound(string key);
    void AddDictionary(InterchangeableSoundConfigsHolder? configHolder);
    void RemoveDictionary(InterchangeableSoundConfigsHolder? configHolder);
}
