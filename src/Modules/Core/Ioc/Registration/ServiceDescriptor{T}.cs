namespace Brakkel.Core;

/// <summary>Describes a service that is registered as TImplementation, even when the instance is of a derived class.</summary>
public sealed class ServiceDescriptor<TImplementation>(ServiceLifetime lifetime, ServiceBinding[] bindings, Func<IServiceProvider, TImplementation>? implementationFactory = null)
    : IServiceDescriptor where TImplementation : class
{
    public ServiceDescriptor(TImplementation implementationInstance, ServiceBinding[] bindings) : this(ServiceLifetime.Singleton, bindings) =>
        ImplementationInstance = implementationInstance;

    public ServiceLifetime Lifetime => lifetime;
    public Type ImplementationType => typeof(TImplementation);
    public ServiceBinding[] Bindings => bindings;
    public TImplementation? ImplementationInstance { get; }
    public Func<IServiceProvider, TImplementation>? ImplementationFactory => implementationFactory;

    object? IServiceDescriptor.ImplementationInstance => ImplementationInstance;
    Func<IServiceProvider, object?>? IServiceDescriptor.ImplementationFactory => ImplementationFactory;
}
