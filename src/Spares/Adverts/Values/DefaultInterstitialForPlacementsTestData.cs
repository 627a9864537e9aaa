using Modules.General.Abstraction;

namespace Modules.Adverts;

public class DefaultInterstitialForPlacementsTestData : IInterstitialForPlacementsAbTestData
{
    public bool isNeedShowSettingsOpenInterstitials { get; set; }
    public bool isNeedShowSettingsCloseInterstitials { get; set; }
    public bool isNeedShowGalleryOpenInterstitials { get; set; }
    public bool isNeedShowGalleryCloseInterstitials { get; set; }
    public bool isNeedShow9ChestInterstitial { get; set; } = true;
}
