namespace Brakkel.Core;

/// <summary>Typed requests to containers and scopes. When nothing is bound to the type, `GetRequired…` throws and `Get…` returns null.</summary>
public static class ServiceProviderExtension
{
    public static T? GetService<T>(this IServiceProvider provider) where T : class => provider.GetService(typeof(T)) as T;

    public static T GetRequiredService<T>(this IServiceProvider provider) where T : class => provider.GetService<T>() ?? throw Missing(typeof(T));

    public static object GetRequiredService(this IServiceProvider provider, Type serviceType) => provider.GetService(serviceType) ?? throw Missing(serviceType);

    /// <summary>Returns one instance of each service that is bound to the type, in order of registration.</summary>
    public static IReadOnlyList<T>? GetServices<T>(this IServiceProvider provider) where T : class => provider.GetService<IReadOnlyList<T>>();

    public static object? GetServices(this IServiceProvider provider, Type serviceType) =>
        provider.GetService(typeof(IReadOnlyList<>).MakeGenericType(serviceType));

    public static IReadOnlyList<T> GetRequiredServices<T>(this IServiceProvider provider) where T : class => provider.GetServices<T>() ?? throw Missing(typeof(T));

    public static object GetRequiredServices(this IServiceProvider provider, Type serviceType) => provider.GetServices(serviceType) ?? throw Missing(serviceType);

    static InvalidOperationException Missing(Type service) => new(ServiceProviderUtilities.MissingServiceExceptionMessage(service));
}
