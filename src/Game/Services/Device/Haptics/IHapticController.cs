namespace Brakkel.Device;

/// <summary>Plays haptic feedback for a moment of the game.</summary>
public interface IHapticController
{
    void Play(HapticEventType moment);
}
