namespace Brakkel.Core;

public static class EngineFluentDescriptorExtensions
{
    /// <summary>Begins the registration of a template's component or a data asset.</summary>
    public static IEngineFluentDescriptor<T> CreateEngineService<T>(this IServiceContainer container) where T : class => new EngineFluentDescriptor<T>(container);
}
