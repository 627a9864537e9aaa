namespace Modules.Tarnlet;

/// The moment at which a <see cref="UiSoundPlayer"/> plays.
public enum UiSoundTriggerType { None, Click, Enable, Disable, Start, Destroy }
