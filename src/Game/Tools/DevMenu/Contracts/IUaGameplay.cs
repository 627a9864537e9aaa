using R3;

namespace Brakkel.Tools.DevMenu;

public interface IUaGameplay
{
    /// The path of the room's map.
    Observable<string> OnMapChanged { get; }
    /// Whether the joystick is shown.
    Observable<bool> OnToggleJoystick { get; }
    bool IsManaDisabled { get; }
}
