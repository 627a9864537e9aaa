namespace Modules.Firebase;

/// For a build that only counts installations: who it is, and nothing of what he does.
public sealed class FirebaseAnalyticsAttribution : IFirebaseAnalytics
{
    public void SetUserConsent(bool isConsentAvailable) => new FirebaseAnalyticsImplementation().SetUserConsent(isConsentAvailable);
    public void LogEvent(string eventName, Dictionary<string, object>? parameters) { }
    public void SetUserProperty(string propertyName, string propertyValue) { }
    public void SetScreenName(string screenName, string screenClass) { }
    public void SetUserId(string userId) => FirebaseManager.Sdk.SetUserId(userId);
}
