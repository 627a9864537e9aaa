namespace Brakkel.Core;

static class ServiceProviderUtilities
{
    public static string MissingServiceExceptionMessage(Type service) =>
        $"There is no service of type '{service}'.";

    public static string CannotAddServiceExceptionMessage(Type implementation) =>
        $"Unable to add a new service of type '{implementation}'. The service container already contains a service with the same type.";

    public static string CannotOverrideExclusiveBindingExceptionMessage(Type implementation, Type abstraction) =>
        $"Unable to make a binding between a service of type '{implementation}' and a service abstraction of type '{abstraction}' because the abstraction is already reserved by another service and marked as exclusive.";

    public static string CannotApplyExclusiveBindingExceptionMessage(Type implementation, Type abstraction) =>
        $"Unable to make an exclusive binding between a service of type '{implementation}' and a service abstraction of type '{abstraction}' because the abstraction is already reserved by other services.";

    public static string InvalidServiceAbstractionTypeExceptionMessage(Type implementation, Type abstraction) =>
        $"A service of type '{implementation}' cannot be resolved by type '{abstraction}'. Ensure the service of type '{implementation}' inherits all required abstractions.";

    public static string InvalidServiceImplementationTypeExceptionMessage(Type implementation, Type instance) =>
        $"A service type '{implementation}' is not assignable from service implementation type '{instance}'.";

    public static string TypeCannotBeActivatedExceptionMessage(Type implementation) =>
        $"Cannot instantiate implementation type '{implementation}'.";

    public static string CircularDependencyExceptionMessageFormat(Type service) =>
        $"A circular dependency was detected for the service of type '{service}'.";

    public static string NoConstructorMatchExceptionMessage(Type implementation) =>
        $"A suitable constructor for type '{implementation}' could not be located. Ensure the type is concrete and services are registered for all parameters of a public constructor.";

    public static string AmbiguousConstructorExceptionMessage(Type implementation) =>
        $"Unable to activate type '{implementation}'. The following constructors are ambiguous:";

    public static string UnableToActivateTypeExceptionMessage(Type implementation) =>
        $"No constructor for type '{implementation}' can be instantiated using services from the service container and default values.";

    /// <summary>Whether this is a list type. A container provides it as a list of all services that are bound to the type of its elements.</summary>
    public static bool IsServiceCollectionType(Type type) => type.IsConstructedGenericType && type.GetGenericTypeDefinition() is var kind
        && (kind == typeof(IReadOnlyList<>) || kind == typeof(IReadOnlyCollection<>) || kind == typeof(IEnumerable<>));
}
