using Brakkel.Engine;

namespace Brakkel.Core;

/// <summary>Registers a template's component or a data asset. By default, every instance is a new copy of the resource.</summary>
public sealed class EngineFluentDescriptor<T> : FluentDescriptorBase, IEngineFluentDescriptor<T> where T : class
{
    string path = "";
    T? reference;
    bool shouldKeepReference, shouldInstantiate = true;

    public EngineFluentDescriptor(IServiceContainer container) : base(container) => ImplementationFactory = CreateInstance;

    protected override void Build() => ImplementationType ??= typeof(T);

    T? CreateInstance(IServiceProvider provider)
    {
        var resource = reference.Exists() ? reference : Assets.Load<T>(path);
        if (shouldKeepReference)
            reference = resource;
        return shouldInstantiate ? Copy(resource) : resource;
    }

    T? Copy(T? resource) => resource switch
    {
        SceneObject template => Scenery.Instantiate(template) as T,
        Component component => Scenery.Instantiate(component.SceneObject).GetComponent<T>(),
        DataAsset asset => asset.Copy() as T,
        _ => throw new InvalidOperationException($"There is no {typeof(T).Name} '{path}' to copy."),
    };

    public IEngineFluentDescriptor<T> SetPathToResource(string pathToResource)
    {
        path = pathToResource;
        return this;
    }

    public IEngineFluentDescriptor<T> SetReferenceToResource(T referenceToResource)
    {
        reference = referenceToResource;
        return this;
    }

    public IEngineFluentDescriptor<T> SetKeepReferenceToResource(bool keepReference)
    {
        shouldKeepReference = keepReference;
        return this;
    }

    public IEngineFluentDescriptor<T> SetInstantiateOnDemand(bool instantiateOnBuild)
    {
        shouldInstantiate = instantiateOnBuild;
        return this;
    }

    public IEngineFluentDescriptor<T> SetUseInstance()
    {
        ImplementationFactory = null;
        return this;
    }

    public IEngineFluentDescriptor<T> SetLifetime(ServiceLifetime lifetime)
    {
        Lifetime = lifetime;
        return this;
    }

    public IEngineFluentDescriptor<T> BindTo(Type abstractionType, ServiceBindingOptions bindingOptions = ServiceBindingOptions.None)
    {
        Bind(abstractionType, bindingOptions);
        return this;
    }

    public IEngineFluentDescriptor<T> BindTo<TAbstraction>(ServiceBindingOptions bindingOptions = ServiceBindingOptions.None) => BindTo(typeof(TAbstraction), bindingOptions);

    public IEngineFluentDescriptor<T> SetImplementationInstance(T implementationInstance)
    {
        ImplementationInstance = implementationInstance;
        return this;
    }
}
