namespace Modules.Orvel.Storage;

public interface IStorageService
{
    IDataSourceHub DataSources { get; }
    IDataSourceFactory DataSourceFactory { get; }

    /// <summary>Returns the absolute path of the folder for a scope.</summary>
    string GetScopeLocation(StorageScope scope);
}
