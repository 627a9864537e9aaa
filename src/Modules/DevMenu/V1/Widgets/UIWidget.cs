using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// What is seen of one line of the older menu.
public abstract class UIWidget : Component
{
    [Bound(Optional = true)] Label? label;

    public string Label
    {
        set
        {
            label.Write(Brakkel.Engine.Label.Plain(value));
        }
    }
}
