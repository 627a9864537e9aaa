using Brakkel.Engine;
using EngineLog = Brakkel.Engine.Log;

namespace Modules.Firebase;

/// <summary>Reports every exception that is written to the log, and everything that callers report directly.</summary>
public sealed class FirebaseCrashlyticsImplementation : IFirebaseCrashlytics
{
    /// <summary>The exceptions reported so far. Each is reported only once, even if it recurs in every frame.</summary>
    readonly HashSet<(string Text, string Trace)> reported = [];

    public Task Initialize(ZqFirebaseSettings? settings)
    {
        EngineLog.Written += Report;
        return Task.CompletedTask;
    }

    /// <summary>Called for each line of the log, on the thread that wrote it.</summary>
    void Report(string text, string trace, LogLevel level)
    {
        if (level != LogLevel.Exception)
            return;
        lock (reported)
            if (!reported.Add((text, trace)))
                return;
        LogException(new LoggedException(text, trace));
    }

    public void SetUserMetadata(string key, string value) => FirebaseManager.Sdk.SetCrashKey(key, value);
    public void SetUserId(string userId) => FirebaseManager.Sdk.SetCrashUserId(userId);
    public void LogException(Exception exception) => FirebaseManager.Sdk.LogException(exception);
    public void Log(string message) => FirebaseManager.Sdk.LogCrashMessage(message);
}
