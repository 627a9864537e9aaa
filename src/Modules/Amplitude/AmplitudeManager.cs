using Brakkel.Engine;
using Modules.General.Abstraction.Privacy;

namespace Modules.AmplitudeAnalytics;

/// <summary>The only connection to Amplitude. It is started only after <see cref="SetUserConsent"/> has been called.</summary>
[ConsentApiClass]
public sealed class AmplitudeManager
{
    static Dictionary<Type, IAmplitudeModule> AmplitudeModules = null!;
    static bool isConsentSpecified;

    static AmplitudeManager() => Begin();

    static void Begin()
    {
        (OnInitialize, isConsentSpecified) = (null, false);
        Use(new RecordedAmplitude());
        StaticState.Register(Begin);
    }

    public static event Action? OnInitialize;

    static IAmplitudeAnalytics Analytics => (IAmplitudeAnalytics)AmplitudeModules[typeof(IAmplitudeAnalytics)];

    /// <summary>Sets the library that is used. Must be called before the start.</summary>
    public static void Use(IAmplitudeSdk sdk) => AmplitudeModules = new() { [typeof(IAmplitudeAnalytics)] = new AmplitudeAnalyticsImplementation(sdk) };

    public static void SetUserConsent(bool isConsentAvailable)
    {
        Analytics.SetUserConsent(isConsentAvailable);
        isConsentSpecified = true;
    }

    /// <summary>Starts the service. Returns false, without starting it, when <see cref="SetUserConsent"/> hasn't been called before.</summary>
    public static bool Initialize(AmplitudeSettings? settings)
    {
        if (!isConsentSpecified)
        {
            Log.Error("You should call SetUserConsent method before Initialize!");
            return false;
        }
        if (settings is null)
            AmplitudeModules[typeof(IAmplitudeAnalytics)] = new AmplitudeAnalyticsAttribution();
        foreach (var module in AmplitudeModules.Values.OrderByDescending(m => m.InitializationPriority).ToList())
            module.Initialize(settings);
        OnInitialize?.Invoke();
        return true;
    }

    public static void LogEvent(string eventName, Dictionary<string, object>? parameters) => Analytics.LogEvent(eventName, parameters);
    public static void LogRevenue(string productId, int quantity, double price) => Analytics.LogRevenue(productId, quantity, price);
    public static void SetUserProperty(string propertyName, string propertyValue) => Analytics.SetUserProperty(propertyName, propertyValue);
    public static void SetUserId(string userId) => Analytics.SetUserId(userId);
}
