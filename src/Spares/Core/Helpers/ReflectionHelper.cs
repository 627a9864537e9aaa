using System.Linq.Expressions;
using System.Reflection;

namespace Modules.General.Reflection;

/// <summary>Finds members by name, public or not: instance members when an object is given, otherwise static members of the type.</summary>
public static class ReflectionHelper
{
    public static FieldInfo? GetFieldInfo(Type? type, object? obj, string name) => type?.GetField(name, Flags(obj));
    public static PropertyInfo? GetPropertyInfo(Type? type, object? obj, string name) => type?.GetProperty(name, Flags(obj));

    public static T? GetFieldValue<T>(Type? type, object? obj, string name) => (T?)GetFieldInfo(type, obj, name)?.GetValue(obj);
    public static T? GetPropertyValue<T>(Type? type, object? obj, string name) => (T?)GetPropertyInfo(type, obj, name)?.GetValue(obj);

    /// <summary>Does nothing when there is no such field.</summary>
    public static void SetFieldValue(Type? type, object? obj, string name, object? value) => GetFieldInfo(type, obj, name)?.SetValue(obj, value);
    public static void SetPropertyValue(Type? type, object? obj, string name, object? value) => GetPropertyInfo(type, obj, name)?.SetValue(obj, value);

    /// <summary>Returns a delegate with the parameters of the static method, or null when there is no such method.</summary>
    public static Delegate? CreateDelegateToMethod(Type objectType, string methodName, BindingFlags bindingFlags) =>
        objectType.GetMethod(methodName, bindingFlags) is { } method
            ? method.CreateDelegate(Expression.GetDelegateType([.. method.GetParameters().Select(static p => p.ParameterType), method.ReturnType]))
            : null;

    /// <summary>Returns null when the method can't be bound, or throws if `throwOnBindFailure` is set.</summary>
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
