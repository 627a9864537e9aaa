namespace Modules.Sound.Legacy;

/// Where a clip lies: ready in the content, in a file of its own, or with the device's player.
public enum SoundClipType { Unknown, Clip, StreamingClip, Native }
