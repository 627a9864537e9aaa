using Modules.Orvel.Serialization;

namespace Modules.Orvel.Storage;

public sealed class DataSourceFactory : IDataSourceFactory
{
    /// <summary>Has no effect here. It is meant for factories that can choose between several places.</summary>
    public bool AllowFallbackToPlayerPrefs { get; set; }

    public IDataSource<T> CreateDefaultDataSource<T>(string? identifier) where T : DataModel, new()
    {
        string name = string.IsNullOrEmpty(identifier) ? DataSourceUtilities.GetIdentifierFromType<T>() : identifier;
        return CreateDefaultFileSystemDataSource<T>(name, DataSourceUtilities.GetPathFromIdentifier(name), StorageScope.Roaming);
    }

    public IDataSource<T> CreateDefaultKeyValueDataSource<T>(string? identifier, string key) where T : DataModel, new() =>
        new KeyValueDataSource<T>(identifier, key, new PlayerPrefsStorage(), new JsonDataSerializer());

    public IDataSource<T> CreateDefaultFileSystemDataSource<T>(string? identifier, string path, StorageScope scope) where T : DataModel, new() =>
        new FileSystemDataSource<T>(identifier, path, new CommonFileSystemStorage(), new BsonDataSerializer(), scope, DataSourceBackupMode.KeepPreviousCopy);
}
