using Brakkel.Engine;

namespace Brakkel.Tools.DevMenu;

/// Which view shows which model.
public sealed class WidgetsConfigStorage
{
    static WidgetsConfigStorage? instance;
    readonly Dictionary<Type, SceneObject?> templates = [];

    WidgetsConfigStorage()
    {
        RegisterWidget<SeparatorModel>(LoadTemplate("SeparatorWidget"));
        RegisterWidget<ButtonModel>(LoadTemplate("ButtonWidget"));
        RegisterWidget<TumblerModel>(LoadTemplate("TumblerWidget"));
        RegisterWidget<SliderModel>(LoadTemplate("SliderWidget"));
        RegisterWidget<DropdownModel>(LoadTemplate("DropdownWidget"));
    }

    public static WidgetsConfigStorage Instance
    {
        get
        {
            if (instance is null)
                StaticState.Register(static () => instance = null);
            return instance ??= new();
        }
    }

    /// The last one for a model counts.
    public void RegisterWidget<T>(SceneObject? template) where T : WidgetModel => templates[typeof(T)] = template;

    public SceneObject? GetTemplate<T>() where T : WidgetModel => templates[typeof(T)];

    /// By its resource path; its last part is the name of an item among the screens.
    public static SceneObject? LoadTemplate(string path) => Screens.Find(path[(path.LastIndexOf('/') + 1)..]);
}
