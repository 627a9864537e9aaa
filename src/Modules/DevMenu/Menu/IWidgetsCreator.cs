namespace Modules.DevMenu;

/// Fills one tab of the menu.
public interface IWidgetsCreator
{
    void CreateWidgets(DevContent devContent, int tabIndex);
}
