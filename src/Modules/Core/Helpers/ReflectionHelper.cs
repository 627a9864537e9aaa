using System.Linq.Expressions;
using System.Reflection;

namespace Modules.General.Reflection;

/// Members by name, public or not: those of the object, or the static ones of the type where no object is given.
public static class ReflectionHelper
{
    public static FieldInfo? GetFieldInfo(Type? type, object? obj, string name) => type?.GetField(name, Flags(obj));
    public static PropertyInfo? GetPropertyInfo(Type? type, object? obj, string name) => type?.GetProperty(name, Flags(obj));

    public static T? GetFieldValue<T>(Type? type, object? obj, string name) => (T?)GetFieldInfo(type, obj, name)?.GetValue(obj);
    public static T? GetPropertyValue<T>(Type? type, object? obj, string name) => (T?)GetPropertyInfo(type, obj, name)?.GetValue(obj);

    /// Nothing happens where there is no such member.
    public static void SetFieldValue(Type? type, object? obj, string name, object? value) => GetFieldInfo(type, obj, name)?.SetValue(obj, value);
    public static void SetPropertyValue(Type? type, object? obj, string name, object? value) => GetPropertyInfo(type, obj, name)?.SetValue(obj, value);

    /// For a static method; the delegate takes the method's own parameters.
    public static Delegate? CreateDelegateToMethod(Type objectType, string methodName, BindingFlags bindingFlags) =>
        objectType.GetMethod(methodName, bindingFlags) is { } method
            ? method.CreateDelegate(Expression.GetDelegateType([.. method.GetParameters().Select(static p => p.ParameterType), method.ReturnType]))
            : null;

    /// Null where it cannot be bound, unless that should throw.
    public static T? CreateDelegateToMethod<T>(Type objectType, string methodName, BindingFlags bindingFlags, bool throwOnBindFailure, object? objectInstance)
        where T : Delegate => Bind<T>(objectType.GetMethod(methodName, bindingFlags), objectInstance, throwOnBindFailure, methodName);

    public static T? CreateDelegateToPropertyGet<T>(Type? type, object? obj, string name, bool throwOnBindFailure) where T : Delegate =>
        Bind<T>(GetPropertyInfo(type, obj, name)?.GetMethod, obj, throwOnBindFailure, name);

    public static T? CreateDelegateToPropertySet<T>(Type? type, object? obj, string name, bool throwOnBindFailure) where T : Delegate =>
        Bind<T>(GetPropertyInfo(type, obj, name)?.SetMethod, obj, throwOnBindFailure, name);

    static T? Bind<T>(MethodInfo? method, object? obj, bool throws, string name) where T : Delegate
    {
        if (method is not null)
            return (T?)Delegate.CreateDelegate(typeof(T), method.IsStatic ? null : obj, method, throws);
        return throws ? throw new MissingMethodException($"There is no '{name}' to call.") : null;
    }

    static BindingFlags Flags(object? obj) => BindingFlags.Public | BindingFlags.NonPublic | (obj is null ? BindingFlags.Static : BindingFlags.Instance);
}
