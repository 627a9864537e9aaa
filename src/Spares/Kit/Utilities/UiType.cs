namespace Modules.Tarnlet;

/// <summary>Whether a <see cref="UiSoundPlayer"/> plays its own clip or a sound that the sound module already knows.</summary>
public enum UiType { Clip, ExistingKey }
