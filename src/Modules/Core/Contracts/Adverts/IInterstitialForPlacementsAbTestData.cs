namespace Modules.General.Abstraction;

/// <summary>The screens on which an interstitial may be shown.</summary>
public interface IInterstitialForPlacementsAbTestData : IAdvertisingAbTestData
{
    bool isNeedShowSettingsOpenInterstitials { get; set; }
    bool isNeedShowSettingsCloseInterstitials { get; set; }
    bool isNeedShowGalleryOpenInterstitials { get; set; }
    bool isNeedShowGalleryCloseInterstitials { get; set; }
    bool isNeedShow9ChestInterstitial { get; set; }
}
