using Modules.General.Abstraction;

namespace Modules.Adverts;

/// <summary>A service that has started, and its module for adverts of one format.</summary>
public sealed class AdvertisingServiceInfo<T>(IAdvertisingService advertisingService, T controlledElement, string unitId)
{
    public readonly IAdvertisingService advertisingService = advertisingService;
    public readonly T controlledElement = controlledElement;
    /// <summary>The id of the advert that was loaded last.</summary>
    public string unitId = unitId;
}
