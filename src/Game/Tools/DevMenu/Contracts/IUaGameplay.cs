using R3;

namespace Brakkel.Tools.DevMenu;

public interface IUaGameplay
{
    /// <summary>Raised with the path of the map that the tester has chosen. The game doesn't react to it.</summary>
    Observable<string> OnMapChanged { get; }
    /// <summary>Raised with whether the joystick is shown.</summary>
    Observable<bool> OnToggleJoystick { get; }
    bool IsManaDisabled { get; }
}
