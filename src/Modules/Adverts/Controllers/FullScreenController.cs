using Modules.General.Abstraction;

namespace Modules.Adverts;

/// Adverts that fill the screen, one at a time.
/// `lastAdRequestErrors` says why nothing could be loaded, by form; empty after a success.
public abstract class FullScreenController<T>(AdModule adModule, IReadOnlyDictionary<AdModule, string> lastAdRequestErrors) : AdvertisingController<T>
    where T : EventAdsImplementor
{
    protected abstract bool IsLoaded(T module);
    protected abstract void Show(T module, string placement);

    /// Where nobody has one, the last source that was asked.
    protected bool Find(out AdvertisingServiceInfo<T>? serviceInfo)
    {
        serviceInfo = null;
        foreach (var info in advertisingServiceInfos)
        {
            serviceInfo = info;
            if (IsLoaded(info.controlledElement))
                return true;
        }
        return false;
    }

    protected void Show(string adShowingPlacement, Action<AdActionResultType>? callback)
    {
        bool isLoaded = Find(out var serviceInfo);
        if (IsShowing)
            Refuse(AdAvailabilityErrorType.AdIsShowing);
        else if (serviceInfo is null)
            callback?.Invoke(AdActionResultType.NotAvailable);
        else if (isLoaded)
        {
            (AdvertisingPlacement, advertisingResultCallback, IsShowing) = (adShowingPlacement, callback, true);
            SendAdAvailabilityCheck(adShowingPlacement, true, serviceInfo, "");
            Show(serviceInfo.controlledElement, adShowingPlacement);
        }
        else
            Refuse($"{AdAvailabilityErrorType.NoAdAvailable}_{lastAdRequestErrors[adModule]}");

        void Refuse(string error)
        {
            SendAdAvailabilityCheck(adShowingPlacement, false, serviceInfo, error);
            analyticsTracker.UpdateAdCounterByModule(adModule);
            callback?.Invoke(AdActionResultType.NotAvailable);
        }
    }

    /// Nothing is sent while there is no source to name.
    public void SendAdAvailabilityCheck(string adShowingPlacement, bool isAdAvailable, AdvertisingServiceInfo<T>? serviceInfo, string errorDescription)
    {
        if (serviceInfo is not null)
            analyticsTracker.SendAdAvailabilityCheck(serviceInfo.advertisingService, adModule, isAdAvailable, adShowingPlacement, errorDescription);
    }

    /// Such an advert ends by itself or by the player's hand. Asking for it is a mistake of the caller.
    protected void RefuseToHide(Action<AdActionResultType>? callback, string method)
    {
        IsShowing = false;
        callback?.Invoke(AdActionResultType.Error);
        throw new NotImplementedException($"{method} not implemented");
    }
}
