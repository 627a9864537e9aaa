namespace Modules.Orvel.Storage;

/// <summary>The base class of storage services. Saves all data when the program pauses.</summary>
public abstract class StorageServiceBase : IStorageService, IAppLifecycleHandler
{
    public const string RoamingDirectory = "Roaming", LocalDirectory = "Local", CacheDirectory = "Cache";

    // Both are null until the service is running.
    public virtual IDataSourceHub DataSources { get; private set; } = null!;
    public virtual IDataSourceFactory DataSourceFactory { get; private set; } = null!;

    public abstract string GetScopeLocation(StorageScope scope);

    protected static string GetScopeDefaultLocation(string rootPath, StorageScope scope) => Path.Combine(rootPath, scope switch
    {
        StorageScope.Roaming => RoamingDirectory,
        StorageScope.Local => LocalDirectory,
        StorageScope.Cache => CacheDirectory,
        _ => throw new NotImplementedException($"Unable to determine a root path for storage scope '${scope}'"),
    });

    public virtual void OnAppLaunch() { }
    public virtual void OnAppResume() { }
    public virtual void OnAppPause() => DataSources.SaveAll();
    public virtual void OnAppQuit() { }

    public virtual Task RunAsync(StorageServiceConfig config)
    {
        (DataSources, DataSourceFactory) = (config.DataSources, config.DataSourceFactory);
        return Task.CompletedTask;
    }
}
