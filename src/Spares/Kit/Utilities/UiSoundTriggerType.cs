namespace Modules.Tarnlet;

/// <summary>The moment at which a <see cref="UiSoundPlayer"/> plays its sound.</summary>
public enum UiSoundTriggerType { None, Click, Enable, Disable, Start, Destroy }
