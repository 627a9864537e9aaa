namespace Modules.Platform;

/// <summary>Used on desktops, which can't vibrate. Only writes a single line to the modules' log.</summary>
public class NoHapticDevice : IHapticDevice
{
    bool hasSaidSo;

    public void Play(HapticPattern pattern)
    {
        if (!hasSaidSo)
            CustomDebug.Log($"This machine has no haptics: {pattern} is not felt, nor is any other pattern.");
        hasSaidSo = true;
    }
}
