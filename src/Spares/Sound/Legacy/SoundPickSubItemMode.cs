namespace Modules.Sound.Legacy;

/// <summary>How the next clip of a sound item is chosen.</summary>
public enum SoundPickSubItemMode { Disabled, Random, RandomNotSameTwice, Sequence, Simultaneously }
