using System.Globalization;

namespace Modules.Firebase;

public sealed class FirebaseAnalyticsImplementation : IFirebaseAnalytics
{
    public void SetUserConsent(bool isConsentAvailable)
    {
        CustomDebug.Log($"[Firebase] Requested set user consent to {isConsentAvailable}");
        FirebaseManager.Sdk.SetAnalyticsCollectionEnabled(isConsentAvailable);
        CustomDebug.Log($"[Firebase] Set user consent to {isConsentAvailable}");
    }

    public void LogEvent(string eventName, Dictionary<string, object>? parameters) =>
        FirebaseManager.Sdk.LogEvent(eventName, parameters is { Count: > 0 } ? parameters.ToDictionary(p => p.Key, p => Convert(p.Value)) : null);

    static object Convert(object? value) => value switch
    {
        null => "null",
        int or long => System.Convert.ToInt64(value, CultureInfo.InvariantCulture),
        float or double => System.Convert.ToDouble(value, CultureInfo.InvariantCulture),
        _ => System.Convert.ToString(value, CultureInfo.InvariantCulture) ?? "",
    };

    public void SetUserProperty(string propertyName, string propertyValue) => FirebaseManager.Sdk.SetUserProperty(propertyName, propertyValue);
    public void SetScreenName(string screenName, string screenClass) => FirebaseManager.Sdk.SetCurrentScreen(screenName, screenClass);
    public void SetUserId(string userId) => FirebaseManager.Sdk.SetUserId(userId);
}
