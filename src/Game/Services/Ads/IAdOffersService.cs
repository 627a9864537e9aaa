using Brakkel.Modes;

namespace Brakkel.Ads;

/// Rewards for watching an advert, some a day.
public interface IAdOffersService
{
    bool CheckOfferAvailable(string adPlacement);
    bool GetOfferIfAvailable(string adPlacement, out AdOfferInfo? offer);

    /// Calls back once: at once where there is nothing to offer, else when the player has declined or has his reward.
    /// It does not begin during the lessons that the mask names.
    void ShowAdOfferPopupFlow(string adPlacement, Action completeCallback, TutorialType disableInTutorialsMask = TutorialType.None);
}
