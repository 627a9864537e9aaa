using Modules.General.Abstraction;

namespace Modules.Adverts;

/// <summary>The adverts of one format from one service. Its events are raised on the main thread.</summary>
public abstract class EventAdsImplementor(IAdvertisingService advertisingService) : IEventAds
{
    public event Action<IAdvertisingService, AdModule, string, string, float>? OnImpressionDataReceive;
    public event Action<IAdvertisingService, AdModule, string>? OnAdRequested;
    public event Action<IAdvertisingService, AdModule, int, AdActionResultType, string, string, string>? OnAdRespond;
    public event Action<IAdvertisingService, AdModule, AdActionResultType, int, string, string>? OnAdShow;
    public event Action<IAdvertisingService, AdModule, AdActionResultType, string, string>? OnAdHide;
    public event Action<IAdvertisingService, AdModule, string>? OnAdClick;
    public event Action<IAdvertisingService, AdModule, int, string>? OnAdExpire;

    public abstract AdModule AdModule { get; }

    /// <summary>Reports the answer to a request for an advert: `Success` or `Error`.</summary>
    public virtual void Invoke_OnAdRespond(int delay, AdActionResultType responseResultType, string errorDescription, string adIdentifier, string networkName) =>
        OnAdRespond?.Invoke(advertisingService, AdModule, delay, responseResultType, errorDescription, adIdentifier, networkName);

    /// <summary>Reports that the advert is on the screen, or that it couldn't be shown.</summary>
    public virtual void Invoke_OnAdShow(AdActionResultType responseResultType, int delay, string errorDescription, string adIdentifier) =>
        OnAdShow?.Invoke(advertisingService, AdModule, responseResultType, delay, errorDescription, adIdentifier);

    /// <summary>Reports that the advert has ended. The caller that requested a full-screen advert receives this result.</summary>
    public virtual void Invoke_OnAdHide(AdActionResultType responseResultType, string errorDescription, string adIdentifier) =>
        OnAdHide?.Invoke(advertisingService, AdModule, responseResultType, errorDescription, adIdentifier);

    public void Invoke_OnImpressionDataReceive(string impressionJsonData, string adIdentifier, float revenue) =>
        OnImpressionDataReceive?.Invoke(advertisingService, AdModule, impressionJsonData, adIdentifier, revenue);

    public void Invoke_OnAdRequested(string adIdentifier) => OnAdRequested?.Invoke(advertisingService, AdModule, adIdentifier);
    public void Invoke_OnAdClick(string adIdentifier) => OnAdClick?.Invoke(advertisingService, AdModule, adIdentifier);
    public void Invoke_OnAdExpire(int delay, string adIdentifier) => OnAdExpire?.Invoke(advertisingService, AdModule, delay, adIdentifier);
}
