using Modules.General;

namespace Modules.Sound;

/// <summary>The configurations of sounds, by key.</summary>
public class SoundDictionary : SerializableDictionary<string, SoundConfig>;
