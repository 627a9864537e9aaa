using Brakkel.Engine;

namespace Modules.Orvel.Storage;

/// <summary>The base class of records that exist only once. T is the derived class itself. Requires a running application host.</summary>
public abstract class DataModelSingleton<T> : DataModel where T : DataModelSingleton<T>, new()
{
    static T? instance;

    public static T Instance => instance ?? Load();

    static T Load()
    {
        var storage = AppHost.Instance!.StorageService;
        string identifier = DataSourceUtilities.GetIdentifierFromType<T>();
        var source = storage.DataSources.GetDataSource<T>(identifier);
        if (source is null)
            storage.DataSources.Add(source = storage.DataSourceFactory.CreateDefaultDataSource<T>(identifier));
        source.Load();
        StaticState.Register(static () => instance = null);
        return instance = source.DataModel!;
    }

    public override void Close()
    {
        if (DataSource is not null)
            AppHost.Instance!.StorageService.DataSources.Remove(DataSource);
        base.Close();
        instance = null;
    }
}
