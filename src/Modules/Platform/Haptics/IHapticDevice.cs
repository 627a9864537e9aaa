namespace Modules.Platform;

/// <summary>A device that can vibrate.</summary>
public interface IHapticDevice
{
    void Play(HapticPattern pattern);
}
