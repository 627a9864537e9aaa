namespace Brakkel.Sound;

public enum SoundType { Common, Music }
