namespace Brakkel.Analytics;

/// Stands in for the social network, which this machine cannot reach: everything is forgotten.
public static class ZqFacebookManager
{
    public static void SetUserConsent(bool isConsentAvailable) { }
    public static void Initialize() { }
    public static void LogEvent(string eventName, double valueToSum, Dictionary<string, string>? parameters = null) { }
    public static void LogEventWithoutValue(string eventName, Dictionary<string, string>? parameters = null) { }
    public static void LogPurchase(double amount, string currency, Dictionary<string, string>? parameters = null) { }
}
