namespace Brakkel.Core;

/// <summary>Registers a template's component or a data asset, which is either loaded from a path or already exists.</summary>
public interface IEngineFluentDescriptor<T> : IFluentGeneral<IEngineFluentDescriptor<T>>, IFluentImplementationInstance<IEngineFluentDescriptor<T>, T> where T : class
{
    IEngineFluentDescriptor<T> SetPathToResource(string pathToResource);

    /// <summary>Uses this resource instead of loading one.</summary>
    IEngineFluentDescriptor<T> SetReferenceToResource(T referenceToResource);

    /// <summary>Sets whether the resource is loaded only once, instead of once for each instance.</summary>
    IEngineFluentDescriptor<T> SetKeepReferenceToResource(bool keepReference);

    /// <summary>Sets whether the service is a copy of the resource (the default) or the resource itself.</summary>
    IEngineFluentDescriptor<T> SetInstantiateOnDemand(bool instantiateOnBuild);

    /// <summary>Uses the instance from `SetImplementationInstance` as the service, so that nothing is loaded.</summary>
    IEngineFluentDescriptor<T> SetUseInstance();
}
