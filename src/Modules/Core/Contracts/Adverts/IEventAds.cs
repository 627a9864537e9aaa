namespace Modules.General.Abstraction;

/// Adverts of one form from one source. Each event names both before what it tells.
public interface IEventAds
{
    /// The record of the impression as JSON, the advert, the revenue.
    event Action<IAdvertisingService, AdModule, string, string, float>? OnImpressionDataReceive;
    /// The advert.
    event Action<IAdvertisingService, AdModule, string>? OnAdRequested;
    /// Milliseconds since the request, the result, the error, the advert, the network.
    event Action<IAdvertisingService, AdModule, int, AdActionResultType, string, string, string>? OnAdRespond;
    /// The result, milliseconds since the answer, the error, the advert.
    event Action<IAdvertisingService, AdModule, AdActionResultType, int, string, string>? OnAdShow;
    /// The result, the error, the advert.
    event Action<IAdvertisingService, AdModule, AdActionResultType, string, string>? OnAdHide;
    /// The advert.
    event Action<IAdvertisingService, AdModule, string>? OnAdClick;
    /// Milliseconds since the answer, the advert.
    event Action<IAdvertisingService, AdModule, int, string>? OnAdExpire;

    void Invoke_OnImpressionDataReceive(string impressionJsonData, string adIdentifier, float revenue);
    void Invoke_OnAdRequested(string adIdentifier);
    void Invoke_OnAdRespond(int delay, AdActionResultType responseResultType, string errorDescription, string adIdentifier, string networkName);
    void Invoke_OnAdShow(AdActionResultType responseResultType, int delay, string errorDescription, string adIdentifier);
    void Invoke_OnAdHide(AdActionResultType responseResultType, string errorDescription, string adIdentifier);
    void Invoke_OnAdClick(string adIdentifier);
    void Invoke_OnAdExpire(int delay, string adIdentifier);
}
