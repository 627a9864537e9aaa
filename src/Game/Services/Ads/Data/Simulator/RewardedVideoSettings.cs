using Modules.General.Abstraction;

namespace Brakkel.Services.Ads;

public class RewardedVideoSettings : AdModuleSettings
{
    public override AdModule ModuleType => AdModule.RewardedVideo;
}
