using Brakkel.Engine;

namespace Modules.DevMenu;

/// <summary>The pages of the menu, with a tab for each.</summary>
public class TabsWidget : Component
{
    [Bound] Tab tabTemplate = null!;
    [Bound] Transform tabsContainer = null!;
    [Bound] TabPanel panelTemplate = null!;
    [Bound] Transform container = null!;
    Sprite[] icons = [];
    readonly List<Tab> tabs = [];
    readonly List<TabPanel> tabsContainers = [];
    int selectedTab;

    public event Action<int>? OnTabChanged;

    public int SelectedTab { get => selectedTab; set => SelectTab(value); }

    public int AddTab(TabIcon icon) => AddTab(icon.ToString());

    /// <summary>Adds a tab with one of the menu's built-in icons, chosen by index.</summary>
    public int AddTab(int iconIndex) => AddTab(icons.ElementAtOrDefault(iconIndex));

    /// <summary>Adds a tab with one of the menu's built-in icons, chosen by name.</summary>
    public int AddTab(string iconName) => AddTab(Array.Find(icons, i => i.Path.EndsWith('/' + iconName, StringComparison.OrdinalIgnoreCase)));

    /// <summary>Adds a tab and returns its index. Afterwards, the first tab is selected.</summary>
    public int AddTab(Sprite? icon = null)
    {
        var tab = Scenery.Instantiate(tabTemplate, tabsContainer);
        tab.SceneObject.IsActive = true;
        tab.SetIcon(icon);
        tab.OnTabClicked += clicked => SelectTab(tabs.IndexOf(clicked));
        tabs.Add(tab);
        tabsContainers.Add(Scenery.Instantiate(panelTemplate, container));
        SelectTab(0);
        return tabs.Count - 1;
    }

    /// <summary>Returns the container for the widgets of a tab, or that of the first tab if the index is invalid.</summary>
    public Transform GetTabContainer(int index)
    {
        if (tabs.Count == 0)
            AddTab();
        return tabsContainers[index >= 0 && index < tabs.Count ? index : 0].Container;
    }

    public void SelectTab(int index)
    {
        if (index < 0 || index >= tabs.Count)
            return;
        for (int i = 0; i < tabs.Count; i++)
            tabsContainers[i].SceneObject.IsActive = tabs[i].ActiveTab = i == index;
        selectedTab = index;
        OnTabChanged?.Invoke(index);
    }
}
