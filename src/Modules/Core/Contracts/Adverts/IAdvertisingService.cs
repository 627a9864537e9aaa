using Brakkel.Core;

namespace Modules.General.Abstraction;

/// <summary>A source of adverts, such as an advertising network.</summary>
public interface IAdvertisingService : IInitializable
{
    bool IsSupportedByCurrentPlatform { get; }
    string ServiceName { get; }
    /// <summary>One entry for each type of advert that this source can show.</summary>
    List<IEventAds> SupportedAdsModules { get; }
}
