using Brakkel.Engine;

namespace Brakkel.Tools.DevMenu;

/// What is seen of a line of the developer menu.
public abstract class WidgetView : Component
{
    [Bound(Optional = true)] protected Label label = null!;

    /// Ignores a model of another kind.
    public abstract void Init(WidgetModel model);

    /// Without telling the model.
    internal virtual void ShowValue() { }

    internal void ShowLabel(string text)
    {
        if (label.Exists())
            label.Text = Label.Plain(text);
    }
}
