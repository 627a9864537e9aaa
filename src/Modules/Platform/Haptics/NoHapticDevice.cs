namespace Modules.Platform;

/// A desktop has nothing that shakes. It says so once, in the modules' log.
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
