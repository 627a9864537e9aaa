using Brakkel.Engine;
using Modules.General;
using Modules.General.Abstraction;

namespace Modules.Adverts;

/// What the adverts of all forms have in common at the mediation: they are loaded, after failures with longer and longer pauses, and earn something.
sealed class MaxAdLoader
{
    /// Later pauses are no longer than the one after so many failures.
    const int LongestPause = 6;

    readonly EventAdsImplementor module;
    readonly Action request;
    /// Loads that have failed since the last success.
    int retryAttempt;
    DateTime requestDate = Clock.Now, responseDate = Clock.Now;

    public MaxAdLoader(EventAdsImplementor module, MaxAdEvents ads, Action request)
    {
        (this.module, this.request) = (module, request);
        ads.Loaded += WhenLoaded;
        ads.LoadFailed += WhenLoadFailed;
        ads.Clicked += (unit, _) => module.Invoke_OnAdClick(unit);
        ads.RevenuePaid += (unit, ad) => module.Invoke_OnImpressionDataReceive(MaxUtils.GetRevenueInfo(module.AdModule, ad), unit, (float)ad.Revenue);
    }

    public bool IsLoaded { get; set; }

    /// Milliseconds since the last answer.
    public int ShowDelay => Since(responseDate);
    int ResponseDelay => Since(requestDate);

    static int Since(DateTime date) => (int)Math.Round((Clock.Now - date).TotalMilliseconds, MidpointRounding.ToEven);

    public void Load()
    {
        (IsLoaded, requestDate) = (false, Clock.Now);
        request();
    }

    /// For adverts that fill the screen. One that could not be shown is used up.
    public void FollowShows(MaxAdEvents ads)
    {
        ads.Displayed += (unit, _) => module.Invoke_OnAdShow(AdActionResultType.Success, ShowDelay, "", unit);
        ads.DisplayFailed += (unit, error) =>
        {
            Load();
            module.Invoke_OnAdShow(AdActionResultType.Error, ShowDelay, $"{error}", unit);
        };
    }

    void WhenLoaded(string adUnit, MaxAdInfo ad)
    {
        (IsLoaded, responseDate, retryAttempt) = (true, Clock.Now, 0);
        module.Invoke_OnAdRespond(ResponseDelay, AdActionResultType.Success, "", adUnit, ad.NetworkName);
    }

    void WhenLoadFailed(string adUnit, MaxErrorInfo error)
    {
        responseDate = Clock.Now;
        retryAttempt++;
        Scheduler.Instance.CallMethodWithDelay(module, Load, 1 << Math.Min(LongestPause, retryAttempt));
        module.Invoke_OnAdRespond(ResponseDelay, AdActionResultType.Error, $"{error}", adUnit, "");
    }
}
