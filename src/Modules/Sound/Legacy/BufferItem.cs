using Brakkel.Engine;

namespace Modules.Sound.Legacy;

/// A streamed clip, its size in megabytes, and when it was last asked for in real time.
public record struct BufferItem(SoundClip Clip, float MemorySize)
{
    public float LastLoadTime { get; set; } = float.MaxValue;
}
