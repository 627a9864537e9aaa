using Modules.General.Abstraction;

namespace Modules.Adverts;

/// An occasion for an advert, with all that must hold for it.
public sealed class AdPlacementSpec(AdModule placementModule, string placementName, IEnumerable<AdAvailabilityParameter>? availabilityParameters,
    Func<string, bool>? placementAvailabilityChecker)
{
    public AdModule PlacementModule => placementModule;
    public string PlacementName => placementName;
    /// The lowest priority is asked first; among equals, the order in which they were given.
    public List<AdAvailabilityParameter> AdAvailabilityParameters { get; } = [.. (availabilityParameters ?? []).OrderBy(static p => p.Priority)];
    /// Asked last.
    public Func<string, bool>? PlacementAvailabilityChecker => placementAvailabilityChecker;

    /// What holds for the parent now, holds here too.
    public AdPlacementSpec(string placementName, AdPlacementSpec parent, IEnumerable<AdAvailabilityParameter>? availabilityParameters, Func<string, bool>? placementAvailabilityChecker)
        : this(parent.PlacementModule, placementName, (availabilityParameters ?? []).Concat(parent.AdAvailabilityParameters), Both(placementAvailabilityChecker, parent.PlacementAvailabilityChecker)) { }

    /// Both are always asked.
    static Func<string, bool> Both(Func<string, bool>? own, Func<string, bool>? parents) =>
        placement => (own?.Invoke(placement) ?? true) & (parents?.Invoke(placement) ?? true);

    public bool IsAvailable => IsAvailableByConfig && (PlacementAvailabilityChecker?.Invoke(PlacementName) ?? true);

    /// Without the last question.
    public bool IsAvailableByConfig => AdAvailabilityParameters.TrueForAll(parameter => parameter.IsAvailable(PlacementName));
}
