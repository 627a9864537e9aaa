using Modules.General.Abstraction;

namespace Brakkel.Composition;

public readonly record struct SignalAdShown(AdActionResultType AdActionResultType, string placementId);
