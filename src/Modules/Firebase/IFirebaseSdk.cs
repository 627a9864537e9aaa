namespace Modules.Firebase;

/// What the service's own library must offer.
public interface IFirebaseSdk
{
    /// "Available", or what is missing.
    Task<string> CheckAndFixDependencies();
    void Start(bool isLoggingEverything);

    void SetAnalyticsCollectionEnabled(bool isEnabled);
    /// The values are long, double or text. Null for an event that is only a name.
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
