using Brakkel.Engine;
using Modules.General.Abstraction.Privacy;

namespace Modules.Adverts;

/// <summary>Holds the ad mediation in use, and whether the player has agreed to personalised adverts.</summary>
[ConsentApiClass]
public sealed class ZqMaxManager
{
    static IMaxSdk? sdk;
    static bool hasUserConsent;

    /// <summary>The ad mediation. Must be set before the adverts start; otherwise a replacement without adverts is used.</summary>
    public static IMaxSdk Sdk
    {
        get => sdk ?? (Sdk = new AbsentMaxSdk());
        set
        {
            StaticState.Register(Forget);
            sdk = value;
        }
    }

    public static bool HasUserConsent => hasUserConsent;

    /// <summary>Called by reflection at each start, once it is known whether there is consent, and whenever the consent changes.</summary>
    public static void SetUserConsent(bool isConsentAvailable)
    {
        StaticState.Register(Forget);
        hasUserConsent = isConsentAvailable;
        Sdk.SetHasUserConsent(isConsentAvailable);
    }

    public static void ShowMediationDebugger() => Sdk.ShowMediationDebugger();

    static void Forget() => (sdk, hasUserConsent) = (null, false);
}
