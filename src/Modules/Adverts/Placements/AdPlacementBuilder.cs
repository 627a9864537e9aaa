using Modules.General.Abstraction;

namespace Modules.Adverts;

/// <summary>Creates placements from the game's descriptions. The conditions and placements that a description refers to must already exist.</summary>
public sealed class AdPlacementBuilder(AdAvailabilityParametersLib availabilityParametersLib, AdPlacementsController placementsController)
{
    public AdPlacementSpec CreatePlacementSpec(AdPlacementModel placementModel)
    {
        var (module, name) = (placementModel.PlacementModule, placementModel.PlacementName);
        var parameters = (placementModel.AvailabilityParametersKeys ?? []).Select(key => availabilityParametersLib.GetAdAvailabilityParameter(module, key)).ToList();
        if (string.IsNullOrEmpty(placementModel.ExistedPlacementName))
            return new(module, name, parameters, placementModel.PlacementAvailabilityChecker);
        return placementsController.GetPlacement(module, placementModel.ExistedPlacementName) is { } parent
            ? new(name, parent, parameters, placementModel.PlacementAvailabilityChecker)
            : throw new ArgumentException($"{module} placement with name {name} doesn't exist");
    }
}
