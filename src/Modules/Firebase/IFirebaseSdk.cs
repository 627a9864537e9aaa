namespace Modules.Firebase;

/// <summary>The functions that are needed from Firebase's own library.</summary>
public interface IFirebaseSdk
{
    /// <summary>Returns "Available", or a text that says what is missing.</summary>
    Task<string> CheckAndFixDependencies();
    void Start(bool isLoggingEverything);

    void SetAnalyticsCollectionEnabled(bool isEnabled);
    /// <summary>Sends an event. The values are of type long, double or string; `parameters` is null for an event without values.</summary>
    void LogEvent(string eventName, Dictionary<string, object>? parameters);
    void SetUserProperty(string propertyName, string propertyValue);
    void SetCurrentScreen(string screenName, string screenClass);
    void SetUserId(string userId);

    void SetCrashKey(string key, string value);
    void SetCrashUserId(string userId);
    void LogException(Exception exception);
    void LogCrashMessage(string message);

    Task<string> GetInstallationId();
}
