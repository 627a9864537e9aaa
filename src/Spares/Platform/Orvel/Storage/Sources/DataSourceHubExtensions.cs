namespace Modules.Orvel.Storage;

/// <summary>
/// Methods that find a data source for records of class T, by the name of that class or by another identifier. They return null
/// if there is none, and throw if the source contains records of a different class.
/// </summary>
public static class DataSourceHubExtensions
{
    public static IDataSource<T>? GetDataSource<T>(this IDataSourceHub hub) where T : DataModel => hub.GetDataSource<T>(DataSourceUtilities.GetIdentifierFromType<T>());

    public static IDataSource<T>? GetDataSource<T>(this IDataSourceHub hub, string identifier) where T : DataModel => hub.GetDataSource(identifier) switch
    {
        null => null,
        IDataSource<T> source => source,
        var other => throw new InvalidCastException($"Unable to reinterpret a data source of type {other.GetType()} as data source of type {typeof(IDataSource<T>)}"),
    };
}
