using Modules.General;

namespace Modules.Sound;

/// Sounds by their keys.
public class SoundDictionary : SerializableDictionary<string, SoundConfig>;
