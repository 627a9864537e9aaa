namespace Modules.Tarnlet;

/// Whether a <see cref="UiSoundPlayer"/> brings its own clip, or names a sound of the sound module.
public enum UiType { Clip, ExistingKey }
