using System.Numerics;
using Brakkel.Engine;

namespace Modules.DevMenu;

/// <summary>The base class for the views of widgets in the developer menu.</summary>
public abstract class WidgetView : Component
{
    [Bound(Optional = true)] protected Label label = null!;

    /// <summary>Connects this view to a model. From then on, each follows the changes of the other.</summary>
    internal T Bind<T>(T model) where T : WidgetModel
    {
        model.widgetInstance = this;
        Init(model);
        return model;
    }

    /// <summary>Shows the model. Ignores models of the wrong type.</summary>
    public abstract void Init(WidgetModel model);

    /// <summary>Updates the controls from the model, without changing the model.</summary>
    internal virtual void ShowValue() { }

    internal void ShowLabel(string text)
    {
        label.Write(Label.Plain(text));
    }

    /// <summary>Changes the outline of the label, if it has one.</summary>
    public virtual void SetOutline(Color color, Vector2 distance)
    {
        if (label.Exists())
            label.Outline(color, distance);
    }
}
