namespace Modules.Platform;

/// What shakes in the player's hand.
public interface IHapticDevice
{
    void Play(HapticPattern pattern);
}
