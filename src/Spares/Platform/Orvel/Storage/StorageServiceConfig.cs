namespace Modules.Orvel.Storage;

public sealed class StorageServiceConfig
{
    public IDataSourceHub DataSources { get; } = new DataSourceHub();
    public IDataSourceFactory DataSourceFactory { get; set; } = new DataSourceFactory();
}
