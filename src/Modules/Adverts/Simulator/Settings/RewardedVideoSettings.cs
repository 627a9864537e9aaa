using Modules.General.Abstraction;

namespace Brakkel.Ads;

public class RewardedVideoSettings : AdModuleSettings
{
    public override AdModule ModuleType => AdModule.RewardedVideo;
}
