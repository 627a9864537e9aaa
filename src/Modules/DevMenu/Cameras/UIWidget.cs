using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// <summary>The base class for the views of widgets in the older menu.</summary>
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
