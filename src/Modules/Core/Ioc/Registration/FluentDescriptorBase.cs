namespace Brakkel.Core;

/// <summary>The base of the builders that register a service step by step. The builder is also the descriptor that the container reads.</summary>
public abstract class FluentDescriptorBase(IServiceContainer container) : IServiceDescriptor
{
    readonly List<ServiceBinding> abstractions = [];

    public virtual ServiceLifetime Lifetime { get; protected set; } = ServiceLifetime.Singleton;
    public virtual Type? ImplementationType { get; protected set; }
    public virtual ServiceBinding[] Bindings => [.. abstractions];
    public virtual object? ImplementationInstance { get; protected set; }
    public virtual Func<IServiceProvider, object?>? ImplementationFactory { get; protected set; }

    protected void Bind(Type abstractionType, ServiceBindingOptions bindingOptions) => abstractions.Add(new(abstractionType, bindingOptions));

    /// <summary>Fills in what hasn't been set.</summary>
    protected abstract void Build();

    public virtual void Apply()
    {
        Build();
        container.AddService(this);
    }
}
