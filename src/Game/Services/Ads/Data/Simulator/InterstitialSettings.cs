using Modules.General.Abstraction;

namespace Brakkel.Services.Ads;

public class InterstitialSettings : AdModuleSettings
{
    public override AdModule ModuleType => AdModule.Interstitial;
}
