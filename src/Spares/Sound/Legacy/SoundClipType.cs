namespace Modules.Sound.Legacy;

/// <summary>The source of a clip: part of the content, a separate file, or the device's own player.</summary>
public enum SoundClipType { Unknown, Clip, StreamingClip, Native }
