namespace Modules.Firebase;

/// <summary>The analytics for builds that only count installations: passes on the player's id and consent, but no events.</summary>
public sealed class FirebaseAnalyticsAttribution : IFirebaseAnalytics
{
    public void SetUserConsent(bool isConsentAvailable) => new FirebaseAnalyticsImplementation().SetUserConsent(isConsentAvailable);
    public void LogEvent(string eventName, Dictionary<string, object>? parameters) { }
    public void SetUserProperty(string propertyName, string propertyValue) { }
    public void SetScreenName(string screenName, string screenClass) { }
    public void SetUserId(string userId) => FirebaseManager.Sdk.SetUserId(userId);
}
