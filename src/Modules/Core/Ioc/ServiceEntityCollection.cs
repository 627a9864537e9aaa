namespace Brakkel.Core;

/// <summary>The services that are bound to one type, in order of registration. Immutable: each change creates a new collection.</summary>
readonly struct ServiceEntityCollection
{
    readonly ServiceEntity[]? serviceEntities;
    /// <summary>The options of the latest binding.</summary>
    readonly ServiceBindingOptions serviceBindingOptions;

    ServiceEntityCollection(ServiceEntity[] entities, ServiceBindingOptions options) => (serviceEntities, serviceBindingOptions) = (entities, options);

    public bool Empty => Count == 0;
    public int Count => serviceEntities?.Length ?? 0;
    public ServiceEntity Last => serviceEntities![^1];
    public ServiceEntity this[int index] => serviceEntities![index];
    public bool IsExclusive => (serviceBindingOptions & ServiceBindingOptions.Exclusive) != 0;

    public ServiceEntityCollection With(ServiceEntity entity, ServiceBindingOptions options) => new([.. serviceEntities ?? [], entity], options);
    public ServiceEntityCollection Without(ServiceEntity entity) => new(Array.FindAll(serviceEntities ?? [], e => e != entity), serviceBindingOptions);
}
