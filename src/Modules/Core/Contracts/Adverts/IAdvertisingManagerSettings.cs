namespace Modules.General.Abstraction;

/// <summary>What the advertising manager needs for its start.</summary>
public interface IAdvertisingManagerSettings
{
    IAdvertisingService[] AdServices { get; set; }
    IAdvertisingNecessaryInfo AdvertisingInfo { get; set; }
    IAdvertisingAbTestData[] AbTestData { get; set; }
    List<AdAvailabilityParameter> AdAvailabilityParameters { get; set; }
    List<AdPlacementModel> AdvertisingPlacements { get; set; }
    bool ShouldSendMarketingOptimizationEvents { get; set; }
}
