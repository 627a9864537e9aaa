namespace Modules.Orvel.Storage;

/// <summary>The methods of the factory without an identifier, so that the source is named after the class of its record.</summary>
public static class DataSourceFactoryExtensions
{
    public static IDataSource<T> CreateDefaultDataSource<T>(this IDataSourceFactory factory) where T : DataModel, new() =>
        factory.CreateDefaultDataSource<T>(null);

    public static IDataSource<T> CreateDefaultKeyValueDataSource<T>(this IDataSourceFactory factory, string key) where T : DataModel, new() =>
        factory.CreateDefaultKeyValueDataSource<T>(null, key);

    public static IDataSource<T> CreateDefaultFileSystemDataSource<T>(this IDataSourceFactory factory, string path, StorageScope scope) where T : DataModel, new() =>
        factory.CreateDefaultFileSystemDataSource<T>(null, path, scope);
}
