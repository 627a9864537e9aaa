using Modules.Platform;

namespace Modules.AmplitudeAnalytics;

/// <summary>Stands in for the Amplitude library, which doesn't exist for desktop computers. Records each call.</summary>
sealed class RecordedAmplitude : IAmplitudeSdk
{
    public void Initialize(string apiKey) => Put("start");
    public void SetServerUrl(string url) => Put("server", url);
    public void TrackSessionEvents(bool isEnabled) => Put("session events", isEnabled);
    public void LogEvent(string eventName, Dictionary<string, object>? parameters) => Put(eventName, parameters);
    public void LogRevenue(string productId, int quantity, double price) => Put("revenue", productId, quantity, price);
    public void SetUserProperty(string propertyName, string propertyValue) => Put("user property", propertyName, propertyValue);
    public void SetUserId(string userId) => Put("user", userId);

    static void Put(string call, params object?[] arguments) => Outbox.Put("Amplitude", call, arguments);
}
