namespace Brakkel.Device;

/// Lets the player feel a moment of the game.
public interface IHapticController
{
    void Play(HapticEventType moment);
}
