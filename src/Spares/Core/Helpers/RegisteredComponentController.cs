namespace Modules.General.HelperClasses;

/// <summary>All existing registered components, by class.</summary>
public static class RegisteredComponentController
{
    static readonly Dictionary<Type, HashSet_Flash<IRegisteredComponent>> _instanceContainers = [];

    public static IRegisteredComponent[] GetAllOfType(Type type) => _instanceContainers.TryGetValue(type, out var found) ? [.. found] : [];
    public static T[] GetAllOfType<T>() where T : IRegisteredComponent => [.. GetAllOfType(typeof(T)).Cast<T>()];
    public static int InstanceCountOfType<T>() where T : IRegisteredComponent => _instanceContainers.GetValueOrDefault(typeof(T))?.Count ?? 0;

    internal static void Register(RegisteredComponent component)
    {
        foreach (var type in Classes(component))
        {
            if (!_instanceContainers.TryGetValue(type, out var instances))
                _instanceContainers[type] = instances = [];
            if (!instances.Add(component))
                CustomDebug.LogError("RegisteredComponentController error: Tried to register same instance twice");
        }
    }

    internal static void Unregister(RegisteredComponent component)
    {
        foreach (var type in Classes(component))
            if (!_instanceContainers.TryGetValue(type, out var instances) || !instances.Remove(component))
                CustomDebug.LogError("RegisteredComponentController error: Tried to unregister unknown instance");
    }

    static IEnumerable<Type> Classes(RegisteredComponent component)
    {
        var end = component.GetRegisteredComponentBaseClassType();
        for (var type = component.GetType(); type is not null && type != end; type = type.BaseType)
            yield return type;
    }
}
