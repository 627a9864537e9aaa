using Brakkel.Engine;

namespace Modules.Sound.Legacy;

/// <summary>
/// A streamed clip, its size in megabytes, and the real time of the last request for it.
/// As long as the clip has been requested only once, that time is the greatest possible value.
/// </summary>
public record struct BufferItem(SoundClip Clip, float MemorySize)
{
    public float LastLoadTime { get; set; } = float.MaxValue;
}
