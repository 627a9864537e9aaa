using R3;

namespace Brakkel.Meta;

/// The chests that the player has won. Each waits in its slot, and opens some time after the player has begun with it.
public interface IChestDataService
{
    /// One was won, begun or opened.
    Observable<List<ChestVo>> OnChestsChange { get; }
    Observable<Guid> OnChestOpened { get; }
    Observable<Guid> OnChestUnlock { get; }
    Observable<Guid> OnChestAdded { get; }

    List<ChestVo> GetChestsVo();
    ChestVo? GetChestVoByGuid(Guid guid);
    EChestState GetChestState(Guid guid);
    ChestInfo? GetChestInfo(string id);
    TimeSpan GetOpeningTime(Guid guid);
    /// Negative once it is over.
    TimeSpan GetRemainingOpenTime(Guid guid);
    bool IsRemainingOpenTimeReached(Guid guid);
    /// In the player's own time.
    bool HasProgressChestTimeForNotification(out DateTime time);

    /// Whoever gives it asks first whether it can be added.
    void AddChest(string id);
    bool CanAddChest();
    /// Opens a chest of a slot and gives what is in it.
    void Collect(Guid guid, out List<(string cardId, int count)> cardRewards, out List<string> newCards, out List<CurrencyVo> currencyRewards);
    /// Gives what is in a chest that never had a slot. Chapters count from 1; without one it is the player's.
    void CollectReward(string id, int chapter, out List<(string cardId, int count)> cardRewards, out List<string> newCards, out List<CurrencyVo> currencyRewards, bool isAdReward);
    /// Its time begins to run.
    void Unlock(Guid guid);
    bool HasChestsInProgress(out ChestVo? chest);
    /// Whoever asks for this also asks for the save.
    void SkipChestTime(int seconds, Guid guid);

    string GetTitleLocalizationKeyById(string id);
    string GetTitleLocalizationKeyByGuid(Guid guid);
    /// How many copies of cards of each rarity the chest promises.
    Dictionary<CardRarity, int> GetCountCardRarity(ChestInfo chest, int chapter, bool isAdReward);
}
