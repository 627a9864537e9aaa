namespace Modules.General.Abstraction;

/// An occasion for an advert, and what must hold for it.
public class AdPlacementModel(AdModule placementModule, string placementName, string existedPlacementName,
    string[]? availabilityParametersKeys, Func<string, bool>? placementAvailabilityChecker)
{
    public AdPlacementModel(AdModule placementModule, string placementName, string[]? availabilityParametersKeys, Func<string, bool>? placementAvailabilityChecker)
        : this(placementModule, placementName, "", availabilityParametersKeys, placementAvailabilityChecker) { }

    public AdModule PlacementModule => placementModule;
    public string PlacementName => placementName;
    /// The occasion whose conditions hold here too; it must be known before this one. May be empty.
    public string ExistedPlacementName => existedPlacementName;
    /// Names of conditions for the same form of advert.
    public string[]? AvailabilityParametersKeys => availabilityParametersKeys;
    public Func<string, bool>? PlacementAvailabilityChecker => placementAvailabilityChecker;
}
