using Modules.General.Abstraction;

namespace Modules.Adverts;

public class AdvertisingManagerSettings : IAdvertisingManagerSettings
{
    public IAdvertisingService[] AdServices { get; set; } = [];
    public IAdvertisingNecessaryInfo AdvertisingInfo { get; set; } = null!;
    public IAdvertisingAbTestData[] AbTestData { get; set; } = [];
    public List<AdAvailabilityParameter> AdAvailabilityParameters { get; set; } = [];
    public List<AdPlacementModel> AdvertisingPlacements { get; set; } = [];
    public bool ShouldSendMarketingOptimizationEvents { get; set; }
}
