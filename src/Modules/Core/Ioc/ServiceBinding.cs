namespace Brakkel.Core;

/// <summary>A type by which a service can be requested.</summary>
public readonly record struct ServiceBinding(Type Type, ServiceBindingOptions Options);
