using Brakkel.Engine;
using EngineLog = Brakkel.Engine.Log;

namespace Modules.Firebase;

/// Reports every exception that reaches the log, and whatever it is handed besides.
public sealed class FirebaseCrashlyticsImplementation : IFirebaseCrashlytics
{
    /// One that comes back with every frame is reported once.
    readonly HashSet<(string Text, string Trace)> reported = [];

    public Task Initialize(ZqFirebaseSettings? settings)
    {
        EngineLog.Written += Report;
        return Task.CompletedTask;
    }

    /// On the thread on which it was thrown.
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
