namespace Modules.Orvel.Storage;

/// <summary>Creates data sources. Without an identifier, a source is named after the class of its record.</summary>
public interface IDataSourceFactory
{
    /// <summary>Creates a source that stores its record in a file named after the identifier, in the folder for the scope `Roaming`.</summary>
    IDataSource<T> CreateDefaultDataSource<T>(string? identifier) where T : DataModel, new();
    /// <summary>Creates a source that stores its record as a text in the preferences.</summary>
    IDataSource<T> CreateDefaultKeyValueDataSource<T>(string? identifier, string key) where T : DataModel, new();
    /// <summary>Creates a source that stores its record in a file with a backup.</summary>
    IDataSource<T> CreateDefaultFileSystemDataSource<T>(string? identifier, string path, StorageScope scope) where T : DataModel, new();
}
