namespace Brakkel.Tools.DevMenu;

/// One line of the developer menu, as its owner sees it: words, a value, and what to call. The owner may change it at any time.
public abstract class WidgetModel
{
    /// Given by the menu where the owner gives none.
    public string id = "";
    /// What shows it, once it has been added to the menu.
    internal WidgetView? widgetInstance;
}
