using Modules.General;

namespace Brakkel.Sound;

/// Sounds by their keys.
public class SoundDictionary : SerializableDictionary<string, SoundConfig>;
