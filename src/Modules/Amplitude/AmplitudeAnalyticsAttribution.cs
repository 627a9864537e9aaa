namespace Modules.AmplitudeAnalytics;

/// <summary>Used in builds that only count installations. Ignores all calls, so that Amplitude gets no data.</summary>
public sealed class AmplitudeAnalyticsAttribution : IAmplitudeAnalytics
{
    public void Initialize(AmplitudeSettings? settings) { }
    public void SetUserConsent(bool isConsentAvailable) { }
    public void LogEvent(string eventName, Dictionary<string, object>? parameters) { }
    public void LogRevenue(string productId, int quantity, double price) { }
    public void SetUserProperty(string propertyName, string propertyValue) { }
    public void SetUserId(string userId) { }
}
