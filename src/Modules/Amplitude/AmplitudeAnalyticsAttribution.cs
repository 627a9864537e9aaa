namespace Modules.AmplitudeAnalytics;

/// For a build that only counts installations: this service hears nothing of them.
public sealed class AmplitudeAnalyticsAttribution : IAmplitudeAnalytics
{
    public void Initialize(AmplitudeSettings? settings) { }
    public void SetUserConsent(bool isConsentAvailable) { }
    public void LogEvent(string eventName, Dictionary<string, object>? parameters) { }
    public void LogRevenue(string productId, int quantity, double price) { }
    public void SetUserProperty(string propertyName, string propertyValue) { }
    public void SetUserId(string userId) { }
}
