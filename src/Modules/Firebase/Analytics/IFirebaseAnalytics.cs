namespace Modules.Firebase;

public interface IFirebaseAnalytics : IFirebaseModule
{
    void SetUserConsent(bool isConsentAvailable);
    void LogEvent(string eventName, Dictionary<string, object>? parameters);
    void SetUserProperty(string propertyName, string propertyValue);
    void SetScreenName(string screenName, string screenClass);
    void SetUserId(string userId);
}
