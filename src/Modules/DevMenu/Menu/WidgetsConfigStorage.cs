using Brakkel.Engine;

namespace Modules.DevMenu;

/// <summary>Holds the template of the view for each kind of widget model.</summary>
public sealed class WidgetsConfigStorage
{
    static WidgetsConfigStorage? instance;
    readonly Dictionary<Type, SceneObject?> templates = [];

    WidgetsConfigStorage()
    {
        RegisterWidget<AbTestModel>(LoadTemplate("AbTestWidget"));
        RegisterWidget<ButtonModel>(LoadTemplate("ButtonWidget"));
        RegisterWidget<CameraUtilitiesModel>(LoadTemplate("CameraUtilsWidget"));
        RegisterWidget<ColorSchemeModel>(LoadTemplate("ColorSchemeWidget"));
        RegisterWidget<ColorModel>(LoadTemplate("ColorWidget"));
        RegisterWidget<DropdownModel>(LoadTemplate("DropdownWidget"));
        RegisterWidget<DoubleButtonModel>(LoadTemplate("DoubleButtonWidget"));
        RegisterWidget<FloatInputModel>(LoadTemplate("InputWidget"));
        RegisterWidget<InputModel>(LoadTemplate("InputWidget"));
        RegisterWidget<IntInputModel>(LoadTemplate("InputWidget"));
        RegisterWidget<RadioModel>(LoadTemplate("RadioWidget"));
        RegisterWidget<SeparatorModel>(LoadTemplate("SeparatorWidget"));
        RegisterWidget<SliderModel>(LoadTemplate("SliderWidget"));
        RegisterWidget<SwitchModel>(LoadTemplate("SwitchWidget"));
        RegisterWidget<TransformModel>(LoadTemplate("TransformWidget"));
        RegisterWidget<TumblerModel>(LoadTemplate("TumblerWidget"));
        RegisterWidget<Vector2Model>(LoadTemplate("Vector2Widget"));
        RegisterWidget<Vector3Model>(LoadTemplate("Vector3Widget"));
        RegisterWidget<WidgetGroupModel>(LoadTemplate("WidgetGroup"));
        RegisterWidget<BuildInfoModel>(LoadTemplate("BuildInfoWidget"));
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

    /// <summary>Sets the template for a kind of model, and replaces the previous one.</summary>
    public void RegisterWidget<T>(SceneObject? template) where T : WidgetModel => templates[typeof(T)] = template;

    public SceneObject? GetTemplate<T>() where T : WidgetModel => templates[typeof(T)];

    /// <summary>Finds a template by its resource path. Only the last part of the path is used, as the template's name among the screens.</summary>
    public static SceneObject? LoadTemplate(string path) => Screens.Find(path[(path.LastIndexOf('/') + 1)..]);
}
