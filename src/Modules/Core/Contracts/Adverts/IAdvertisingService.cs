using Brakkel.Core;

namespace Modules.General.Abstraction;

/// A source of adverts.
public interface IAdvertisingService : IInitializable
{
    bool IsSupportedByCurrentPlatform { get; }
    string ServiceName { get; }
    /// One for each form that it can show.
    List<IEventAds> SupportedAdsModules { get; }
}
