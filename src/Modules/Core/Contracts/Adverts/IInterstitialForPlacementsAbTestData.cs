namespace Modules.General.Abstraction;

/// On which screens an interstitial is shown.
public interface IInterstitialForPlacementsAbTestData : IAdvertisingAbTestData
{
    bool isNeedShowSettingsOpenInterstitials { get; set; }
    bool isNeedShowSettingsCloseInterstitials { get; set; }
    bool isNeedShowGalleryOpenInterstitials { get; set; }
    bool isNeedShowGalleryCloseInterstitials { get; set; }
    bool isNeedShow9ChestInterstitial { get; set; }
}
