using System.Globalization;
using Modules.Platform;
using EngineLog = Brakkel.Engine.Log;

/// <summary>The modules' log. It writes only in debug builds.</summary>
public static class CustomDebug
{
    /// <summary>Whether the log writes anything. Worth checking first when a message is expensive to create.</summary>
    public static bool Enable => BuildInfo.IsDebugBuild;

    /// <summary>`context` is the scene object, component or asset that the message is about.</summary>
    public static void Log(object? message, object? context = null) => Write(EngineLog.Info, message, context);
    public static void LogWarning(object? message, object? context = null) => Write(EngineLog.Warning, message, context);
    public static void LogError(object? message, object? context = null) => Write(EngineLog.Error, message, context);

    public static void LogFormat(string format, params object?[] arguments) => Write(EngineLog.Info, format, arguments);
    public static void LogWarningFormat(string format, params object?[] arguments) => Write(EngineLog.Warning, format, arguments);
    public static void LogErrorFormat(string format, params object?[] arguments) => Write(EngineLog.Error, format, arguments);

    static void Write(Action<string> write, object? message, object? context)
    {
        if (Enable)
            write(context is null ? $"{message}" : $"{context}: {message}");
    }

    static void Write(Action<string> write, string format, object?[] arguments)
    {
        if (Enable)
            write(string.Format(CultureInfo.InvariantCulture, format, arguments));
    }
}
