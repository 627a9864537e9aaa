namespace Modules.Orvel.Storage;

/// Without an identifier, a source bears the name of its record's class.
public interface IDataSourceFactory
{
    /// A file of the identifier's name that follows the player.
    IDataSource<T> CreateDefaultDataSource<T>(string? identifier) where T : DataModel, new();
    /// A text among the preferences.
    IDataSource<T> CreateDefaultKeyValueDataSource<T>(string? identifier, string key) where T : DataModel, new();
    /// A file with a backup.
    IDataSource<T> CreateDefaultFileSystemDataSource<T>(string? identifier, string path, StorageScope scope) where T : DataModel, new();
}
