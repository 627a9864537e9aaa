namespace Modules.General.Abstraction;

/// Who installed the game, and when.
public struct InstallData
{
    public string uid, date;
}
