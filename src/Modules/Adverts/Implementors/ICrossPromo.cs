namespace Modules.Adverts;

/// <summary>Interstitials that advertise the company's other games.</summary>
public interface ICrossPromo
{
    bool IsInterstitialAvailable { get; set; }
    bool IsSubscriptionPopupActive { get; set; }
    void ShowInterstitial();
}
