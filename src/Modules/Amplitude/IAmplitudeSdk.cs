namespace Modules.AmplitudeAnalytics;

/// <summary>The functions that the game needs from the Amplitude library.</summary>
public interface IAmplitudeSdk
{
    void Initialize(string apiKey);
    void SetServerUrl(string url);
    void TrackSessionEvents(bool isEnabled);
    void LogEvent(string eventName, Dictionary<string, object>? parameters);
    void LogRevenue(string productId, int quantity, double price);
    void SetUserProperty(string propertyName, string propertyValue);
    void SetUserId(string userId);
}
