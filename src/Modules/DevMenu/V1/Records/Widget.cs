using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// What one line of the menu is to show, and whom it calls.
public class Widget(string label, string? instanceName = null)
{
    public string Label { get; } = label;
    /// By which its owner finds it again.
    public string? InstanceName { get; } = instanceName;
    /// What shows it, once the menu is built.
    internal SceneObject? instantiatedWidget;

    /// Gives the outlines of its words the colour of the settings.
    public void UpdateOutlineColor()
    {
        if (!instantiatedWidget.Exists())
            return;
        var settings = DevMenuSettings.Instance;
        foreach (var words in instantiatedWidget.GetComponentsInChildren<Label>(includeInactive: true))
            words.Outline(settings.outlineColor, settings.outlineDistance);
    }
}
