namespace Modules.Firebase;

public sealed class FirebaseAnalyticsDummy : IFirebaseAnalytics
{
    public void SetUserConsent(bool isConsentAvailable) { }
    public void LogEvent(string eventName, Dictionary<string, object>? parameters) { }
    public void SetUserProperty(string propertyName, string propertyValue) { }
    public void SetScreenName(string screenName, string screenClass) { }
    public void SetUserId(string userId) { }
}
