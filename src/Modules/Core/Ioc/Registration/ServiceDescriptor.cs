namespace Brakkel.Core;

public sealed class ServiceDescriptor(ServiceLifetime lifetime, Type implementationType, ServiceBinding[] bindings, Func<IServiceProvider, object?>? implementationFactory = null) : IServiceDescriptor
{
    /// <summary>Describes an existing instance, which is registered under its own class.</summary>
    public ServiceDescriptor(object implementationInstance, ServiceBinding[] bindings) : this(ServiceLifetime.Singleton, implementationInstance.GetType(), bindings) =>
        ImplementationInstance = implementationInstance;

    public ServiceLifetime Lifetime => lifetime;
    public Type ImplementationType => implementationType;
    public ServiceBinding[] Bindings => bindings;
    public object? ImplementationInstance { get; }
    public Func<IServiceProvider, object?>? ImplementationFactory => implementationFactory;
}
