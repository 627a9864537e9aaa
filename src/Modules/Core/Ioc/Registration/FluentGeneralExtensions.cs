namespace Brakkel.Core;

/// Registers what a builder describes, with a lifetime.
public static class FluentGeneralExtensions
{
    public static void AsTransient<T>(this IFluentGeneral<T> descriptor) where T : IFluentGeneral<T> => descriptor.SetLifetime(ServiceLifetime.Transient).Apply();
    public static void AsScoped<T>(this IFluentGeneral<T> descriptor) where T : IFluentGeneral<T> => descriptor.SetLifetime(ServiceLifetime.Scoped).Apply();
    public static void AsSingleton<T>(this IFluentGeneral<T> descriptor) where T : IFluentGeneral<T> => descriptor.SetLifetime(ServiceLifetime.Singleton).Apply();
}
