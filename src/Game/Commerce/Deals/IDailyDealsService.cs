using Modules.General.Abstraction;
using R3;

namespace Brakkel.Commerce;

/// What the shop sells for one day: cards of the player's own heroes, and a chest. Whoever shows the deals takes the payment and gives the goods.
public interface IDailyDealsService
{
    /// Since the last renewal.
    int DailyChestsOpenedCount { get; }
    Observable<DailyDealsCardDataVo> OnBuyCard { get; }
    DailyDealsVo GetDailyDealsVo { get; }
    DailyDealsVo CreateDefaultData();
    /// New ones, if they are due.
    List<DailyDealsCardDataVo> GetDailyDealsCards();
    /// Negative when new ones are due.
    TimeSpan GetRemainingUpdateTime();
    /// Until the next advert can bring new ones.
    TimeSpan GetRemainingAdsUpdateTime();
    void BuyCard(DailyDealsCardDataVo card);
    /// Draws new deals if they are due, and tells whether they were.
    bool CheckRemainingUpdateTime();
    /// Of the next chest.
    string GetChestId();
    /// Like "3/4".
    string GetChestsLeft();
    /// A chest was taken, the free one too.
    void ShowChestAdReward();
    bool HasRewardsChest();
    bool HasFreeChest();
    /// New deals for an advert. Nothing happens, and nobody is called back, so soon after the last one.
    void TryUpdateForAds(Action<AdActionResultType>? callback);
}
