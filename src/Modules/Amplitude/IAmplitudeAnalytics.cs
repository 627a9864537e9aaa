namespace Modules.AmplitudeAnalytics;

public interface IAmplitudeAnalytics : IAmplitudeModule
{
    void SetUserConsent(bool isConsentAvailable);
    void LogEvent(string eventName, Dictionary<string, object>? parameters);
    void LogRevenue(string productId, int quantity, double price);
    void SetUserProperty(string propertyName, string propertyValue);
    void SetUserId(string userId);
}
