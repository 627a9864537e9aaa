using Brakkel.Core;
using Modules.General.Abstraction;

namespace Modules.Adverts;

/// All adverts of one form, whatever source they come from. It passes on what happens to them, and answers who asked for one.
public abstract class AdvertisingController<T> where T : EventAdsImplementor
{
    /// Its adverts have a log of their own.
    const string CrossPromoService = "crosspromo";

    /// In the order in which they have started: the first that has an advert shows it.
    protected readonly List<AdvertisingServiceInfo<T>> advertisingServiceInfos = [];

    /// The form, milliseconds since the request, the result, the error, the advert, the network.
    public event Action<AdModule, int, AdActionResultType, string, string, string>? OnAdRespond;
    /// The form, the advert, the occasion.
    public event Action<AdModule, string, string>? OnAdRequested;
    /// The form, the result, milliseconds since the answer, the error, the advert, the occasion.
    public event Action<AdModule, AdActionResultType, int, string, string, string>? OnAdShow;
    /// The form, the result, the error, the advert.
    public event Action<AdModule, AdActionResultType, string, string>? OnAdHide;
    /// The form, the advert, the occasion.
    public event Action<AdModule, string, string>? OnAdClick;

    protected AdAnalyticsTracker analyticsTracker = null!;
    /// Of the one who asked for the advert that is on its way or on the screen.
    protected Action<AdActionResultType>? advertisingResultCallback;

    /// From the wish to show one until it is over.
    public bool IsShowing { get; set; }
    /// Of the last advert.
    public string AdvertisingPlacement { get; set; } = "EMPTY_PLACEMENT";

    /// Before the sources start. Of several offers by one source, the first counts.
    public void Initialize(IAdvertisingService[] advertisingServices, AdAnalyticsTracker adAnalyticsTracker)
    {
        analyticsTracker = adAnalyticsTracker;
        foreach (var service in advertisingServices)
            if (ModuleOf(service) is { } module)
            {
                service.OnServiceInitialized += Service_OnServiceInitialized;
                SubscribeOnServiceEvents(module);
            }
    }

    static T? ModuleOf(IAdvertisingService service) => service.SupportedAdsModules.OfType<T>().FirstOrDefault();

    protected virtual void SubscribeOnServiceEvents(T service)
    {
        service.OnAdClick += AdvertisingService_OnAdClick;
        service.OnAdShow += AdvertisingService_OnAdShow;
        service.OnAdHide += AdvertisingService_OnAdHide;
        service.OnAdExpire += AdvertisingService_OnAdExpire;
        service.OnAdRequested += AdvertisingService_OnAdRequested;
        service.OnAdRespond += AdvertisingService_OnAdRespond;
        service.OnImpressionDataReceive += AdvertisingService_OnImpressionDataReceive;
    }

    /// A source that fails at first may still succeed later.
    void Service_OnServiceInitialized(IInitializable started, InitializationStatus status)
    {
        if (status != InitializationStatus.Success || started is not IAdvertisingService service)
            return;
        service.OnServiceInitialized -= Service_OnServiceInitialized;
        advertisingServiceInfos.Add(new(service, ModuleOf(service)!, ""));
    }

    void AdvertisingService_OnAdRequested(IAdvertisingService service, AdModule adModule, string adIdentifier)
    {
        analyticsTracker.SendAdRequested(service, adModule, adIdentifier);
        CustomDebug.Log($"On {service.ServiceName} AdRequested: AdType = {adModule}; AdId = {adIdentifier}");
        OnAdRequested?.Invoke(adModule, adIdentifier, AdvertisingPlacement);
    }

    void AdvertisingService_OnAdRespond(IAdvertisingService service, AdModule adModule, int delay, AdActionResultType result, string errorDescription, string adIdentifier, string networkName)
    {
        if (result == AdActionResultType.Success && advertisingServiceInfos.Find(info => info.advertisingService == service) is { } own)
            own.unitId = adIdentifier;
        if (IsTracked(service))
            analyticsTracker.SendAdRespond(service, adModule, delay, result, errorDescription, adIdentifier);
        CustomDebug.Log($"On {service.ServiceName} AdRespond: AdType = {adModule}; AdId = {adIdentifier}; Result = {result}; Error: {errorDescription}; Delay = {delay}");
        OnAdRespond?.Invoke(adModule, delay, result, errorDescription, adIdentifier, networkName);
    }

    protected virtual void AdvertisingService_OnAdShow(IAdvertisingService service, AdModule adModule, AdActionResultType result, int delay, string errorDescription, string adIdentifier)
    {
        if (IsTracked(service))
            analyticsTracker.SendAdShow(service, adModule, result, delay, errorDescription, adIdentifier, AdvertisingPlacement);
        if (result == AdActionResultType.Error)
        {
            IsShowing = false;
            Answer(result);
        }
        CustomDebug.Log($"On {service.ServiceName} AdShow: AdType = {adModule}; AdId = {adIdentifier}; Result = {result}; Error: {errorDescription}; Delay = {delay}");
        OnAdShow?.Invoke(adModule, result, delay, errorDescription, adIdentifier, AdvertisingPlacement);
    }

    void AdvertisingService_OnAdHide(IAdvertisingService service, AdModule adModule, AdActionResultType result, string errorDescription, string adIdentifier)
    {
        IsShowing = false;
        CustomDebug.Log($"On {service.ServiceName} AdHide: AdType = {adModule}; AdId = {adIdentifier}; Result = {result}; Error: {errorDescription};");
        OnAdHide?.Invoke(adModule, result, errorDescription, adIdentifier);
        Answer(result);
    }

    void AdvertisingService_OnAdClick(IAdvertisingService service, AdModule adModule, string adIdentifier)
    {
        if (IsTracked(service))
            analyticsTracker.SendAdClick(service, adModule, adIdentifier, AdvertisingPlacement);
        CustomDebug.Log($"On {service.ServiceName} AdClick: AdType = {adModule}; AdId = {adIdentifier};");
        OnAdClick?.Invoke(adModule, adIdentifier, AdvertisingPlacement);
    }

    void AdvertisingService_OnAdExpire(IAdvertisingService service, AdModule adModule, int delay, string adIdentifier)
    {
        analyticsTracker.SendAdExpire(service, adModule, delay, adIdentifier);
        CustomDebug.Log($"On {service.ServiceName} AdExpire: AdType = {adModule}; AdId = {adIdentifier}; Delay = {delay}");
    }

    void AdvertisingService_OnImpressionDataReceive(IAdvertisingService service, AdModule adModule, string impressionJsonData, string adIdentifier, float revenue)
    {
        analyticsTracker.SendImpressionDataReceive(service, adModule, impressionJsonData, adIdentifier, revenue);
        CustomDebug.Log($"On {service.ServiceName} ImpressionDataReceive: AdType = {adModule}; AdId = {adIdentifier};");
    }

    /// Once. Whoever is answered may ask for the next advert at once.
    protected void Answer(AdActionResultType result)
    {
        var callback = advertisingResultCallback;
        advertisingResultCallback = null;
        callback?.Invoke(result);
    }

    static bool IsTracked(IAdvertisingService service) => service.ServiceName != CrossPromoService;
}
