using Brakkel.Composition;
using Modules.DevMenu;
using R3;

namespace Brakkel.Tools.DevMenu;

public class UaGameplay : IUaGameplay, IWidgetsCreator
{
    readonly Subject<string> onMapChanged = new();
    readonly Subject<bool> onToggleJoystick = new();

    public Observable<string> OnMapChanged => onMapChanged.AsObservable();
    public Observable<bool> OnToggleJoystick => onToggleJoystick.AsObservable();
    public bool IsManaDisabled { get; set; }

    public void ChangeMap(string path) => onMapChanged.OnNext(path);
    public void ToggleJoystick(bool isShown) => onToggleJoystick.OnNext(isShown);

    public void CreateWidgets(DevContent devContent, int tabIndex)
    {
        devContent.defaultTabIndex = tabIndex;
        devContent.AddHeading("Прочее");
        string[] paths = DataHub.Instance.Rooms.mapsPaths;
        var maps = devContent.AddChoice("Выбор карты", ["", .. paths.Select(ExtractMapName)], name => ChangeMap(Array.Find(paths, p => ExtractMapName(p) == name)!));
        devContent.AddSwitch("Отключить механику маны", false, isOn => IsManaDisabled = isOn);
        devContent.AddSwitch("Отключить джойстик", false, isOn => ToggleJoystick(!isOn));
        ServicesHub.Instance.EventsService.LevelEvents.RoomChanged.Subscribe(_ => maps.Value = 0);
    }

    static string ExtractMapName(string path) => path[(path.LastIndexOf('/') + 1)..];
}
