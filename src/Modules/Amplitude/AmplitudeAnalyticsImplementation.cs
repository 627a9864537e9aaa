namespace Modules.AmplitudeAnalytics;

public sealed class AmplitudeAnalyticsImplementation(IAmplitudeSdk amplitude) : IAmplitudeAnalytics
{
    public void Initialize(AmplitudeSettings? settings) => amplitude.Initialize(settings?.ApiKey ?? "");

    /// <summary>Sets the server and tracks sessions if the player agrees. A refusal changes nothing, not even after an earlier consent.</summary>
    public void SetUserConsent(bool isConsentAvailable)
    {
        CustomDebug.Log($"[Amplitude] Requested set user consent to {isConsentAvailable}");
        if (isConsentAvailable)
        {
            if (AmplitudeSettings.Instance.ServerUrl is { Length: > 0 } url)
                amplitude.SetServerUrl(url);
            amplitude.TrackSessionEvents(true);
        }
        CustomDebug.Log($"[Amplitude] Set user consent to {isConsentAvailable}");
    }

    public void LogEvent(string eventName, Dictionary<string, object>? parameters) => amplitude.LogEvent(eventName, parameters is { Count: > 0 } ? parameters : null);
    public void LogRevenue(string productId, int quantity, double price) => amplitude.LogRevenue(productId, quantity, price);
    public void SetUserProperty(string propertyName, string propertyValue) => amplitude.SetUserProperty(propertyName, propertyValue);
    public void SetUserId(string userId) => amplitude.SetUserId(userId);
}
