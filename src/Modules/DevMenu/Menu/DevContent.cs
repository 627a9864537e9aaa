using Brakkel.Engine;
using Modules.Platform;

namespace Modules.DevMenu;

/// The menu of testers and film makers: tabs into which anybody puts what he wants to switch, tune or read while the game runs.
/// Four fingers on the screen open it, or F1, which also closes it, as Escape does.
///
///     DevContent.Instance.AddWidget(new SliderModel { Label = "Speed", Max = 9, Value = speed, onChange = v => speed = v });
public partial class DevContent : Component
{
    const int SortingOrder = 20000, FingersToOpen = 4;
    const string MenuTemplate = "Screens/developer-menu";

    static DevContent? instance;
    static string templatePath = "";

    /// Whether it is open now.
    public static event Action<bool>? OnActiveStateChanged;
    public static event Action<float>? OnMenuOpacityChanged;

    /// The panel; everything lies in it.
    [Bound] public Image menuObject = null!;
    [Bound] Image tabsBackground = null!;
    [Bound] TabsWidget tabs = null!;
    [Bound] Popup popup = null!;
    readonly List<WidgetView> views = [];
    readonly List<WidgetModel> widgets = [];
    int nextIndexForId;
    /// To be opened or closed as soon as nothing lies over the whole window, such as an advert.
    bool isAwaited;

    /// Where widgets go that name no tab.
    public int defaultTabIndex;

    static DevContent() => Begin();

    static void Begin()
    {
        (instance, templatePath, OnActiveStateChanged, OnMenuOpacityChanged) = (null, MenuTemplate, null, null);
        (IsAllowed, isSerializationEnabled, serializer) = (BuildInfo.IsDebugBuild, false, null);
        StaticState.Register(Begin);
    }

    /// Players never see it: fingers and keys open it in debug builds, and in a released one that was started for testers.
    public static bool IsAllowed { get; set; }

    /// Made when it is first wanted, and kept through all scenes.
    public static DevContent Instance
    {
        get
        {
            if (instance.Exists())
                return instance;
            var canvas = RectTransform.New("DevMenu").SceneObject.AddComponent<Canvas>();
            canvas.SortingOrder = SortingOrder;
            Scenery.KeepAcrossScenes(canvas.SceneObject);
            instance = Scenery.Instantiate(WidgetsConfigStorage.LoadTemplate(templatePath)!, canvas.Transform).GetComponent<DevContent>()!;
            instance.menuObject.SceneObject.IsActive = false;
            return instance;
        }
    }

    /// Another look of the menu; only before it is first wanted.
    public static void SetDevMenuTemplatePath(string path) => templatePath = path;

    public bool IsOpen => menuObject.SceneObject.IsActive;
    public TabsWidget Tabs => tabs;
    public Popup Popup => popup;
    /// In the order in which they came.
    public IReadOnlyList<WidgetModel> Widgets => widgets;

    /// It lies over the game, which asks for the key after it.
    protected override void WhenUpdated()
    {
        if (!IsOpen || !Input.IsPressed(Key.Escape))
            return;
        Input.TakeEscape();
        SetActive(false);
    }

    protected override void WhenLateUpdated()
    {
        if (!IsAllowed)
            return;
        if (Input.IsPressed(Key.F1))
            isAwaited = !isAwaited;
        else if (Input.TouchCount == FingersToOpen && !IsOpen)
            isAwaited = true;
        if (!isAwaited || ModalLayer.IsAnyShown)
            return;
        isAwaited = false;
        SetActive(!IsOpen);
    }

    public void SetActive(bool isActive)
    {
        if (IsOpen == isActive)
            return;
        menuObject.SceneObject.IsActive = isActive;
        OnActiveStateChanged?.Invoke(isActive);
        if (!isActive && IsSerializationEnabled)
            SaveUaData();
    }

    public void SetDefaultTabIndex(int index) => defaultTabIndex = index;

    public T? AddWidget<T>(T model, int tabIndex = -1) where T : WidgetModel =>
        AddWidget(model, tabs.GetTabContainer(tabIndex < 0 ? defaultTabIndex : tabIndex));

    /// Null where the model has no view.
    public T? AddWidget<T>(T model, Transform container) where T : WidgetModel
    {
        if (WidgetsConfigStorage.Instance.GetTemplate<T>() is not { } template || Scenery.Instantiate(template, container).GetComponent<WidgetView>() is not { } view)
            return null;
        if (model.id.Length == 0)
            model.id = GenerateWidgetId();
        views.Add(view);
        widgets.Add(view.Bind(model));
        if (model.ShouldBeSerialized && IsSerializationEnabled)
            PopulateWidget(model);
        return model;
    }

    /// The same menu gives the same ids in every run.
    string GenerateWidgetId() => $"widget_{++nextIndexForId}";

    public void RemoveWidgets(params string[] ids)
    {
        foreach (string id in ids)
            if (widgets.FindIndex(w => w.id == id) is >= 0 and var place)
            {
                Scenery.Destroy(views[place].SceneObject);
                views.RemoveAt(place);
                widgets.RemoveAt(place);
            }
    }

    /// Lets the tester see the game behind the menu. It starts without any ground.
    public void AddTransparencySlider(int tabIndex)
    {
        var slider = AddWidget(new SliderModel { id = "transparency_slider", Label = Labels.TransparencySlider, Value = 1, onChange = SetOpacity }, tabIndex)!;
        slider.Value = 0;
    }

    void SetOpacity(float opacity)
    {
        menuObject.Alpha = tabsBackground.Alpha = opacity;
        OnMenuOpacityChanged?.Invoke(opacity);
    }

    public void AddBuildInfoWidget(int tabIndex) => AddWidget(new BuildInfoModel(), tabIndex);

    public void AddSaveLoadButtons(int tabIndex) => AddWidget(new DoubleButtonModel
    {
        id = "save_button",
        MainButton = Labels.SaveButton,
        SecondaryButton = Labels.LoadButton,
        onMainButtonClick = SaveData,
        onSecondaryButtonClick = LoadData,
    }, tabIndex);
}
