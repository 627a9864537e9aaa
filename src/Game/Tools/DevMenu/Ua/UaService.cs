using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Platform;
using Modules.DevMenu;
using R3;

namespace Brakkel.Tools.DevMenu;

/// <summary>The tools for testers and trailer makers. They live as long as the program.</summary>
public class UaService : IUaService
{
    readonly UaCheats cheats = new();
    readonly UaLevelSelection levelSelection = new();
    readonly UaCurrency currency = new();
    readonly UaQuests quests = new();
    readonly UaGameplay gameplay = new();
    readonly UaDebug debug = new();
    readonly UaData data = new();
    readonly UaCamera camera = new();
    readonly UaInformation uiInformation = new();
    readonly SerialDisposable pause = new();

    public UaService() => DevContent.OnActiveStateChanged += StopTime;

    /// <summary>Stops the game while the menu is open. The chosen speed applies as soon as it is closed.</summary>
    void StopTime(bool isMenuOpen)
    {
        var scene = ServicesHub.Instance.CurrentSceneDiContainer;
        scene?.Find<ITimeScaleService>()?.SetTimeScale(TimeScaleAxis.UaCheatPanel, isMenuOpen ? 0 : debug.TimeScale);
        pause.Disposable = isMenuOpen ? scene?.Find<GamePause>()?.Hold() : null;
    }

    /// <summary>Called once, when the container of the main scene is ready.</summary>
    public void FillMenu()
    {
        RegisterCustomWidget();
        AddTab(TabIcon.Cross, cheats);
        AddTab(TabIcon.Cart, currency);
        AddTab(TabIcon.Home, levelSelection);
        levelSelection.CreateChangeChapterWidget(DevContent.Instance);
        AddTab(TabIcon.Wrench, debug);
        AddTab(TabIcon.Image, camera, gameplay, data, quests);
        AddTab(TabIcon.Flask, uiInformation);
        DevContent.Instance.AddWidget(new AbTestModel());
        AddTab(TabIcon.Palette);
        Lighting.Filter = Assets.Load<Material>("Materials/SceneLight");
        DevContent.Instance.AddWidget(new ColorSchemeModel());
        DevContent.Instance.AddWidget(new CameraUtilitiesModel());
    }

    static void AddTab(TabIcon icon, params IWidgetsCreator[] modules)
    {
        int tab = DevContent.Instance.defaultTabIndex = DevContent.Instance.Tabs.AddTab(icon);
        foreach (var module in modules)
            module.CreateWidgets(DevContent.Instance, tab);
    }

    /// <summary>Must be called before the first text is added to the menu.</summary>
    public static void RegisterCustomWidget() =>
        WidgetsConfigStorage.Instance.RegisterWidget<WidgetTextModel>(WidgetsConfigStorage.LoadTemplate("Prefabs/Ua/Ua_TextViewWidget"));

    /// <summary>Permanently extends the menu to the bottom of the screen.</summary>
    public static void TurnOffDragHandler()
    {
        var panel = DevContent.Instance.menuObject;
        if (panel.SceneObject.GetComponentInChildren<AnchorResizeHandle>(includeInactive: true) is { } handle)
            handle.SceneObject.IsActive = false;
        panel.Rect.AnchorMin = panel.Rect.AnchorMin with { Y = 0 };
    }

    public IUaCheats Cheats => cheats;
    public IUaDebug UaDebug => debug;
    public IUaGameplay Gameplay => gameplay;
    public IUaData Data => data;
    public IUaQuests Quests => quests;
    public IUaCurrency Currency => currency;
    public IUaCamera Camera => camera;
    public IUaLevelSelection LevelSelection => levelSelection;
}
