using Modules.General.Abstraction;

namespace Modules.Adverts;

/// A source that has started, and its adverts of one form.
public sealed class AdvertisingServiceInfo<T>(IAdvertisingService advertisingService, T controlledElement, string unitId)
{
    public readonly IAdvertisingService advertisingService = advertisingService;
    public readonly T controlledElement = controlledElement;
    /// The advert that was loaded last.
    public string unitId = unitId;
}
