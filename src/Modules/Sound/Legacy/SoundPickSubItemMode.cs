namespace Modules.Sound.Legacy;

/// Which of an item's clips is heard next.
public enum SoundPickSubItemMode { Disabled, Random, RandomNotSameTwice, Sequence, Simultaneously }
