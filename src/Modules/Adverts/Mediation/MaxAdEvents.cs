namespace Modules.Adverts;

/// <summary>The events of all adverts of one format. The first argument of each event is the ad unit.</summary>
public sealed class MaxAdEvents
{
    public event Action<string, MaxAdInfo>? Loaded, Displayed, Clicked, Hidden, RevenuePaid, RewardReceived;
    public event Action<string, MaxErrorInfo>? LoadFailed, DisplayFailed;

    public void TellLoaded(string adUnit, MaxAdInfo ad) => Loaded?.Invoke(adUnit, ad);
    public void TellLoadFailed(string adUnit, MaxErrorInfo error) => LoadFailed?.Invoke(adUnit, error);
    public void TellDisplayed(string adUnit, MaxAdInfo ad) => Displayed?.Invoke(adUnit, ad);
    public void TellDisplayFailed(string adUnit, MaxErrorInfo error) => DisplayFailed?.Invoke(adUnit, error);
    public void TellClicked(string adUnit, MaxAdInfo ad) => Clicked?.Invoke(adUnit, ad);
    public void TellHidden(string adUnit, MaxAdInfo ad) => Hidden?.Invoke(adUnit, ad);
    public void TellRevenuePaid(string adUnit, MaxAdInfo ad) => RevenuePaid?.Invoke(adUnit, ad);
    public void TellRewardReceived(string adUnit, MaxAdInfo ad) => RewardReceived?.Invoke(adUnit, ad);
}
