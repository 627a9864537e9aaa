using Brakkel.Engine;

namespace Brakkel.Tools.DevMenu;

/// The menu of testers and film makers: tabs into which anybody puts what he wants to switch, tune or read while the game runs.
/// Four fingers on the screen open it, or F1, which also closes it.
///
///     DevContent.Instance.AddWidget(new SliderModel { Label = "Speed", Max = 9, Value = speed, onChange = v => speed = v });
public class DevContent : Component
{
    const int SortingOrder = 20000, FingersToOpen = 4;

    static DevContent? instance;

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

    /// Where widgets go that name no tab.
    public int defaultTabIndex;

    static DevContent() => Begin();

    static void Begin()
    {
        (instance, OnActiveStateChanged, OnMenuOpacityChanged) = (null, null, null);
        StaticState.Register(Begin);
    }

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
            instance = Scenery.Instantiate(Screens.Find("DevContent")!, canvas.Transform).GetComponent<DevContent>()!;
            instance.menuObject.SceneObject.IsActive = false;
            return instance;
        }
    }

    public bool IsOpen => menuObject.SceneObject.IsActive;
    public TabsWidget Tabs => tabs;
    public Popup Popup => popup;
    /// In the order in which they came.
    public IReadOnlyList<WidgetModel> Widgets => widgets;

    protected override void WhenLateUpdated()
    {
        if (Input.TouchCount == FingersToOpen)
            SetActive(true);
        else if (Input.IsPressed(Key.F1))
            SetActive(!IsOpen);
    }

    public void SetActive(bool isActive)
    {
        if (IsOpen == isActive)
            return;
        menuObject.SceneObject.IsActive = isActive;
        OnActiveStateChanged?.Invoke(isActive);
    }

    public T? AddWidget<T>(T model, int tabIndex = -1) where T : WidgetModel =>
        AddWidget(model, tabs.GetTabContainer(tabIndex < 0 ? defaultTabIndex : tabIndex));

    /// Null where the model has no view.
    public T? AddWidget<T>(T model, Transform container) where T : WidgetModel
    {
        if (WidgetsConfigStorage.Instance.GetTemplate<T>() is not { } template || Scenery.Instantiate(template, container).GetComponent<WidgetView>() is not { } view)
            return null;
        if (model.id.Length == 0)
            model.id = $"widget_{++nextIndexForId}";
        model.widgetInstance = view;
        view.Init(model);
        views.Add(view);
        widgets.Add(model);
        return model;
    }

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
        var slider = AddWidget(new SliderModel { id = "transparency_slider", Label = "Прозрачность меню", Value = 1, onChange = SetOpacity }, tabIndex)!;
        slider.Value = 0;
    }

    void SetOpacity(float opacity)
    {
        menuObject.Alpha = tabsBackground.Alpha = opacity;
        OnMenuOpacityChanged?.Invoke(opacity);
    }
}
