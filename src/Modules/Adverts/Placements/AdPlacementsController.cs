using Modules.General.Abstraction;

namespace Modules.Adverts;

/// <summary>All placements, by format and name. An unknown placement follows the rules of the one named "Default".</summary>
public sealed class AdPlacementsController
{
    readonly Dictionary<AdModule, Dictionary<string, AdPlacementSpec>> advertisingPlacements = [];

    public void AddPlacement(AdPlacementSpec spec)
    {
        if (!advertisingPlacements.TryGetValue(spec.PlacementModule, out var ofModule))
            advertisingPlacements.Add(spec.PlacementModule, ofModule = []);
        ofModule[spec.PlacementName] = spec;
    }

    public AdPlacementSpec? GetPlacement(AdModule adModule, string placementName) => advertisingPlacements.GetValueOrDefault(adModule)?.GetValueOrDefault(placementName);

    public bool IsAdModuleByPlacementAvailable(AdModule adModule, string placementName)
    {
        if (!advertisingPlacements.ContainsKey(adModule))
            return Miss(placementName);
        if (GetPlacement(adModule, placementName) is { } known)
            return known.IsAvailable;
        if (adModule == AdModule.Interstitial)
            CustomDebug.LogWarning($"Can't find {adModule} placement for {placementName}. Default placements configuration will be used");
        if (GetPlacement(adModule, AdPlacementType.DefaultPlacement) is not { } usual)
            return Miss(AdPlacementType.DefaultPlacement);
        var made = new AdPlacementSpec(placementName, usual, null, null);
        AddPlacement(made);
        return made.IsAvailable;

        bool Miss(string name)
        {
            CustomDebug.LogError($"Can't find {adModule} placement for {name}");
            return false;
        }
    }

    public bool IsAdModuleByPlacementConfigAvailable(AdModule adModule, string placementName) => GetPlacement(adModule, placementName) is { IsAvailableByConfig: true };
}
