using Brakkel.Core;

namespace Modules.Sound.Legacy;

/// <summary>The limits for the memory used by streamed clips, in megabytes.</summary>
public class ZqSoundsSettings : ScriptableSingleton<ZqSoundsSettings>
{
    float maxBufferSize = 10;
    float clipsSizeToUnload = 5;
    /// <summary>The seconds between the unloading of two clips.</summary>
    float delayToUnloadClip = 0.5f;

    public float MaxBufferSize => maxBufferSize;
    public float ClipsSizeToUnload => clipsSizeToUnload;
    public float DelayToUnloadClip => delayToUnloadClip;
}
