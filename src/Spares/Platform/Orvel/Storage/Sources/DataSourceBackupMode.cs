namespace Modules.Orvel.Storage;

public enum DataSourceBackupMode
{
    /// <summary>Keeps no backup, so that a crash while the file is being written destroys the data.</summary>
    Disabled,
    KeepPreviousCopy,
}
