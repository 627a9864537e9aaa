using Brakkel.Engine;

namespace Modules.Platform;

/// Calls the device's side of a module. T stands for the module; its name is the name of the device's class, unless another is registered.
///
///     ZqAndroidJavaSingletone<ZqActivity>.CallStatic("ZqActivityShowToast", [text]);
///
/// It works on any thread. Whatever the device has to tell later comes through a <see cref="ZqAndroidJavaCallback"/> among the arguments.
public static class ZqAndroidJavaSingletone<T>
{
    static DeviceClass? instance;
    static string packageName = "", className = "";

    public static DeviceClass Instance => instance ?? Find();

    /// Only before the first call.
    public static void RegisterClassName(string newClassName, string? newPackageName = null)
    {
        StaticState.Register(Forget);
        (className, packageName) = (newClassName, newPackageName ?? newClassName);
    }

    static DeviceClass Find()
    {
        StaticState.Register(Forget);
        if (className.Length == 0)
            packageName = className = typeof(T).Name;
        return instance = new($"com.pandrel.{packageName}.{className}");
    }

    static void Forget() => (instance, packageName, className) = (null, "", "");

    public static void CallStatic(string methodName, params object?[] arguments) => ThreadDispatcher.CheckThreadAttach(() => Instance.Call(methodName, arguments));

    /// Empty text, 0 or false where the device has no answer.
    public static TReturnType CallStatic<TReturnType>(string methodName, params object?[] arguments)
    {
        object? result = null;
        ThreadDispatcher.CheckThreadAttach(() => result = Instance.Call(methodName, arguments));
        return (TReturnType)(result ?? (typeof(TReturnType) == typeof(string) ? "" : default(TReturnType)!));
    }
}
