using R3;

namespace Brakkel.Tools.DevMenu;

public class UaGameplay : IUaGameplay
{
    readonly Subject<string> onMapChanged = new();
    readonly Subject<bool> onToggleJoystick = new();

    public Observable<string> OnMapChanged => onMapChanged.AsObservable();
    public Observable<bool> OnToggleJoystick => onToggleJoystick.AsObservable();
    public bool IsManaDisabled { get; set; }

    public void ChangeMap(string path) => onMapChanged.OnNext(path);
    public void ToggleJoystick(bool isShown) => onToggleJoystick.OnNext(isShown);
}
