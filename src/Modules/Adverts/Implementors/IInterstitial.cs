namespace Modules.Adverts;

public interface IInterstitial
{
    bool IsInterstitialAvailable { get; set; }
    void ShowInterstitial(string placementName);
}
