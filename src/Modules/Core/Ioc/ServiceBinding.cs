namespace Brakkel.Core;

/// A type under which a service can be asked for.
public readonly record struct ServiceBinding(Type Type, ServiceBindingOptions Options);
