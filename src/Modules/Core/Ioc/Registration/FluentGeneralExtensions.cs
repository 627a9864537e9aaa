namespace Brakkel.Core;

/// <summary>Sets the lifetime and registers the service, as the last step of a builder.</summary>
public static class FluentGeneralExtensions
{
    public static void AsTransient<T>(this IFluentGeneral<T> descriptor) where T : IFluentGeneral<T> => descriptor.SetLifetime(ServiceLifetime.Transient).Apply();
    public static void AsScoped<T>(this IFluentGeneral<T> descriptor) where T : IFluentGeneral<T> => descriptor.SetLifetime(ServiceLifetime.Scoped).Apply();
    public static void AsSingleton<T>(this IFluentGeneral<T> descriptor) where T : IFluentGeneral<T> => descriptor.SetLifetime(ServiceLifetime.Singleton).Apply();
}
