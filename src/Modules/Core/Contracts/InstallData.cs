namespace Modules.General.Abstraction;

/// <summary>The unique id of this installation and the date of the game's first start.</summary>
public struct InstallData
{
    public string uid, date;
}
