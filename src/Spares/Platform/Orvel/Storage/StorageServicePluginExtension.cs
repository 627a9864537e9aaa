namespace Modules.Orvel.Storage;

public static class StorageServicePluginExtension
{
    public static IAppHostBuilder AddStorageService(this IAppHostBuilder builder) => builder.AddPlugin(new StorageServicePlugin(new()));

    public static IAppHostBuilder ConfigureStorageService(this IAppHostBuilder builder, Action<StorageServiceConfig> action)
    {
        action(builder.GetPlugin<StorageServicePlugin>().Config);
        return builder;
    }
}
