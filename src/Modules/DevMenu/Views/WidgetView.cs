using System.Numerics;
using Brakkel.Engine;

namespace Modules.DevMenu;

/// What is seen of a line of the developer menu.
public abstract class WidgetView : Component
{
    [Bound(Optional = true)] protected Label label = null!;

    /// Joins both: from now on each follows the other.
    internal T Bind<T>(T model) where T : WidgetModel
    {
        model.widgetInstance = this;
        Init(model);
        return model;
    }

    /// Ignores a model of another kind.
    public abstract void Init(WidgetModel model);

    /// Without telling the model.
    internal virtual void ShowValue() { }

    internal void ShowLabel(string text)
    {
        label.Write(Label.Plain(text));
    }

    /// Only for a label that has an outline.
    public virtual void SetOutline(Color color, Vector2 distance)
    {
        if (label.Exists())
            label.Outline(color, distance);
    }
}
