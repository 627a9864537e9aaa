using Modules.General.Abstraction;

namespace Modules.Adverts;

public class InterstitialSettings : AdModuleSettings
{
    public override AdModule ModuleType => AdModule.Interstitial;
}
