namespace Modules.Adverts;

public interface IBanner
{
    bool IsBannerAvailable { get; set; }
    void ShowBanner(string placementName);
    void HideBanner();
}
