using Modules.General.Abstraction;

namespace Brakkel.Ads;

public class InterstitialSettings : AdModuleSettings
{
    public override AdModule ModuleType => AdModule.Interstitial;
}
