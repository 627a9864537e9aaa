namespace Modules.Orvel.Storage;

public static class DataSourceUtilities
{
    public static string GetIdentifierFromType<T>() => typeof(T).Name;
    public static string GetPathFromIdentifier(string identifier) => identifier + ".dat";

    public static T? ConvertToDataModel<T>(object? data) where T : DataModel => data switch
    {
        null => null,
        T model => model,
        _ => throw new InvalidCastException($"The type if data '{data.GetType()}' doesn't match expected type of data model '{typeof(T)}'"),
    };
}
