using Modules.General.Abstraction;

namespace Modules.Adverts;

public class RewardedVideoSettings : AdModuleSettings
{
    public override AdModule ModuleType => AdModule.RewardedVideo;
}
