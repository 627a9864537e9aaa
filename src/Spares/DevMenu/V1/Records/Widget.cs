using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// <summary>The description of one widget in the older menu: its texts, its values and its callbacks.</summary>
public class Widget(string label, string? instanceName = null)
{
    public string Label { get; } = label;
    /// <summary>The name by which the widget can be found later, or null.</summary>
    public string? InstanceName { get; } = instanceName;
    /// <summary>The scene object that shows the widget, or null until the menu has been built.</summary>
    internal SceneObject? instantiatedWidget;

    /// <summary>Applies the outline from the settings to all texts of the widget that have an outline.</summary>
    public void UpdateOutlineColor()
    {
        if (!instantiatedWidget.Exists())
            return;
        var settings = DevMenuSettings.Instance;
        foreach (var words in instantiatedWidget.GetComponentsInChildren<Label>(includeInactive: true))
            words.Outline(settings.outlineColor, settings.outlineDistance);
    }
}
