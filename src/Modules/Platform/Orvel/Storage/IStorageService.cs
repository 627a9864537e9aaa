namespace Modules.Orvel.Storage;

public interface IStorageService
{
    IDataSourceHub DataSources { get; }
    IDataSourceFactory DataSourceFactory { get; }

    /// A whole path.
    string GetScopeLocation(StorageScope scope);
}
