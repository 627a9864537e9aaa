namespace Brakkel.Core;

/// Registers a template's component or a data asset: by its resource path, or ready.
public interface IEngineFluentDescriptor<T> : IFluentGeneral<IEngineFluentDescriptor<T>>, IFluentImplementationInstance<IEngineFluentDescriptor<T>, T> where T : class
{
    IEngineFluentDescriptor<T> SetPathToResource(string pathToResource);

    /// In place of loading one.
    IEngineFluentDescriptor<T> SetReferenceToResource(T referenceToResource);

    /// Loads it once, not for each instance.
    IEngineFluentDescriptor<T> SetKeepReferenceToResource(bool keepReference);

    /// Whether the service is a copy (as it is without this call) or the resource itself.
    IEngineFluentDescriptor<T> SetInstantiateOnDemand(bool instantiateOnBuild);

    /// The instance that was set is the service; nothing is loaded.
    IEngineFluentDescriptor<T> SetUseInstance();
}
