namespace Modules.Sound;

/// <summary>The type of a sound, which determines whether the player's switch for sounds or the one for music silences it.</summary>
public enum SoundType { Common, Music }
