using Brakkel.Core;

namespace Modules.Sound.Legacy;

/// How much memory the streamed clips may take, in megabytes.
public class ZqSoundsSettings : ScriptableSingleton<ZqSoundsSettings>
{
    float maxBufferSize = 10;
    float clipsSizeToUnload = 5;
    /// Seconds between one clip and the next.
    float delayToUnloadClip = 0.5f;

    public float MaxBufferSize => maxBufferSize;
    public float ClipsSizeToUnload => clipsSizeToUnload;
    public float DelayToUnloadClip => delayToUnloadClip;
}
