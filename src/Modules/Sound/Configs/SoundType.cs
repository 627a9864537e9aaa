namespace Modules.Sound;

/// Which of the player's two switches silences a sound.
public enum SoundType { Common, Music }
