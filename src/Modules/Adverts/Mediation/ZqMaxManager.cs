using Brakkel.Engine;
using Modules.General.Abstraction.Privacy;

namespace Modules.Adverts;

/// The mediation in use, and whether the player allows adverts to be chosen for him.
[ConsentApiClass]
public sealed class ZqMaxManager
{
    static IMaxSdk? sdk;
    static bool hasUserConsent;

    /// To be set before the adverts start.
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

    /// Called by name when the player has answered.
    public static void SetUserConsent(bool isConsentAvailable)
    {
        StaticState.Register(Forget);
        hasUserConsent = isConsentAvailable;
    }

    public static void ShowMediationDebugger() => Sdk.ShowMediationDebugger();

    static void Forget() => (sdk, hasUserConsent) = (null, false);
}
