namespace Modules.Adverts;

/// Interstitials for other games of the house.
public interface ICrossPromo
{
    bool IsInterstitialAvailable { get; set; }
    bool IsSubscriptionPopupActive { get; set; }
    void ShowInterstitial();
}
