namespace Brakkel.Core;

public static class EngineFluentDescriptorExtensions
{
    /// Begins the registration of a template's component or a data asset.
    public static IEngineFluentDescriptor<T> CreateEngineService<T>(this IServiceContainer container) where T : class => new EngineFluentDescriptor<T>(container);
}
