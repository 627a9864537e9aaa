using Newtonsoft.Json;

namespace Modules.DevMenu;

/// One line of the developer menu, as its owner sees it: words, a value, and what to call. The owner may change it at any time.
/// The state file keeps the properties that say so, in the order of their numbers, and restores them through their setters.
[JsonObject(MemberSerialization.OptIn)]
public abstract class WidgetModel
{
    /// Given by the menu where the owner gives none.
    public string id = "";
    /// What shows it, once it has been added to the menu.
    internal WidgetView? widgetInstance;
    /// After the owner's own callbacks.
    internal Action? onWidgetValueChanged;

    /// Whether the state file keeps it.
    public virtual bool ShouldBeSerialized { get; set; } = true;

    /// The state file has given it its values.
    public virtual void OnDataPopulated() { }
}
