namespace Brakkel.Core;

/// <summary>Registers a service with a single call and binds it to one type.</summary>
public static class ServiceDescriptorExtensions
{
    public static void AddTransientService<TImplementation, TAbstraction>(this IServiceContainer container, ServiceBindingOptions bindingOptions = ServiceBindingOptions.None)
        where TImplementation : class => container.Add<TImplementation, TAbstraction>(ServiceLifetime.Transient, null, bindingOptions);

    public static void AddTransientService<TImplementation, TAbstraction>(this IServiceContainer container, Func<IServiceProvider, TImplementation> implementationFactory,
        ServiceBindingOptions bindingOptions = ServiceBindingOptions.None)
        where TImplementation : class => container.Add<TImplementation, TAbstraction>(ServiceLifetime.Transient, implementationFactory, bindingOptions);

    public static void AddScopedService<TImplementation, TAbstraction>(this IServiceContainer container, ServiceBindingOptions bindingOptions = ServiceBindingOptions.None)
        where TImplementation : class => container.Add<TImplementation, TAbstraction>(ServiceLifetime.Scoped, null, bindingOptions);

    public static void AddScopedService<TImplementation, TAbstraction>(this IServiceContainer container, Func<IServiceProvider, TImplementation> implementationFactory,
        ServiceBindingOptions bindingOptions = ServiceBindingOptions.None)
        where TImplementation : class => container.Add<TImplementation, TAbstraction>(ServiceLifetime.Scoped, implementationFactory, bindingOptions);

    public static void AddSingletonService<TImplementation, TAbstraction>(this IServiceContainer container, ServiceBindingOptions bindingOptions = ServiceBindingOptions.None)
        where TImplementation : class => container.Add<TImplementation, TAbstraction>(ServiceLifetime.Singleton, null, bindingOptions);

    public static void AddSingletonService<TImplementation, TAbstraction>(this IServiceContainer container, Func<IServiceProvider, TImplementation> implementationFactory,
        ServiceBindingOptions bindingOptions = ServiceBindingOptions.None)
        where TImplementation : class => container.Add<TImplementation, TAbstraction>(ServiceLifetime.Singleton, implementationFactory, bindingOptions);

    public static void AddSingletonService<TImplementation, TAbstraction>(this IServiceContainer container, TImplementation implementationInstance,
        ServiceBindingOptions bindingOptions = ServiceBindingOptions.None)
        where TImplementation : class =>
        container.AddService(new ServiceDescriptor<TImplementation>(implementationInstance, [new(typeof(TAbstraction), bindingOptions)]));

    static void Add<TImplementation, TAbstraction>(this IServiceContainer container, ServiceLifetime lifetime, Func<IServiceProvider, TImplementation>? factory, ServiceBindingOptions options)
        where TImplementation : class =>
        container.AddService(new ServiceDescriptor<TImplementation>(lifetime, [new(typeof(TAbstraction), options)], factory));
}
