using Brakkel.Core;

namespace Modules.Orvel.Storage;

public sealed class StorageServicePlugin(StorageServiceConfig config) : IAppHostPlugin
{
    /// <summary>Makes the service the last one of its layer to pause, because others may still change the data that it saves.</summary>
    const int LifecycleOrder = -1000;

    public StorageServiceConfig Config => config;
    public AppHostLayer Layer => AppHostLayer.PostInternal;

    public void Setup(IAppHostBuilder builder) { }

    public Task ConfigureAsync(IAppHost host)
    {
        host.ServiceContainer.AddSingletonService<StorageServiceAndroid, IStorageService>(ServiceBindingOptions.Exclusive);
        return Task.CompletedTask;
    }

    public Task RunAsync(IAppHost host)
    {
        var service = (StorageServiceBase)host.ServiceContainer.GetRequiredService<IStorageService>();
        host.AppLifecycleDispatcher.Add(service, Layer, LifecycleOrder);
        return service.RunAsync(config);
    }
}
