namespace Modules.Orvel.Storage;

public enum DataSourceBackupMode
{
    /// A crash while it is being written loses it.
    Disabled,
    KeepPreviousCopy,
}
