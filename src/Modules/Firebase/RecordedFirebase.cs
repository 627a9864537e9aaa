using Modules.Platform;

namespace Modules.Firebase;

/// <summary>Replaces the Firebase library, which doesn't exist on a desktop. Only records the calls and returns no data.</summary>
sealed class RecordedFirebase : IFirebaseSdk
{
    public Task<string> CheckAndFixDependencies() => Task.FromResult(FirebaseInitializationImplementation.Available);
    public void Start(bool isLoggingEverything) => Put("start");
    public void SetAnalyticsCollectionEnabled(bool isEnabled) => Put("collection", isEnabled);
    public void LogEvent(string eventName, Dictionary<string, object>? parameters) => Put(eventName, parameters);
    public void SetUserProperty(string propertyName, string propertyValue) => Put("user property", propertyName, propertyValue);
    public void SetCurrentScreen(string screenName, string screenClass) => Put("screen", screenName, screenClass);
    public void SetUserId(string userId) => Put("user", userId);
    public void SetCrashKey(string key, string value) => Put("crash key", key, value);
    public void SetCrashUserId(string userId) => Put("crash user", userId);
    public void LogException(Exception exception) => Put("exception", exception.Message);
    public void LogCrashMessage(string message) => Put("crash message", message);
    public Task<string> GetInstallationId() => Task.FromResult("");

    static void Put(string call, params object?[] arguments) => Outbox.Put("Firebase", call, arguments);
}
