namespace Modules.DevMenu;

/// <summary>Adds widgets to a tab of the menu. Several creators can share a tab.</summary>
public interface IWidgetsCreator
{
    void CreateWidgets(DevContent devContent, int tabIndex);
}
