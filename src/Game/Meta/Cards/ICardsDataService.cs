using R3;

namespace Brakkel.Meta;

/// The player's cards. A card id names a kind of card, in the table of heroes or of spells; an id is the number of one owned card.
public interface ICardsDataService
{
    /// The card id of a card that has gained a level.
    Observable<string> OnUpgradeCard { get; }
    /// Something other than the card screens has changed the collection.
    Observable<Unit> OnExternalChange { get; }
    Observable<Unit> OnAddShards { get; }
    Observable<CardVo> OnAddNewCard { get; }
    CardsVo CardsVo { get; }

    /// The first shards of a card bring the card itself, and put it into its deck while there is room. Whoever gives them asks for the save.
    void AddCardShards(string cardId, int count);
    int GetShardsCount(string cardId);
    uint AddNewCard(string cardId, bool updateCache);
    /// Adds it nowhere. Its id is free among the given cards, or among the owned ones.
    CardVo CreateNewCard(string cardId, List<CardVo>? cards = null);
    CardVo? GetFirstCard(string cardId);
    List<CardVo> GetCardsVo();
    /// By rarity and level, spells first; then what the player does not own.
    List<CardVo> GetAllCardsVoSorted();
    List<CardsVo.DeckSlotVo> GetDeck(DeckType type);
    /// Slot to card.
    Dictionary<int, uint> DeckAsDictionary(DeckType type);
    /// The slot may be <see cref="CardsDataService.FirstFreeSlot"/>.
    void SetDeckCard(int slot, uint cardId, DeckType type, bool save);
    void RemoveDeckCard(int slot, DeckType type, bool save);
    bool IncreaseCardLevel(uint id, out UpgradeError error);
    bool CanIncreaseCardLevel(uint id);
    /// Gives a new player's cards, in place of those that were there.
    CardsVo CreateDefaultCards();
    /// Finds what stands for cards that are not owned, too.
    CardVo? GetCardVo(uint id);
    bool IsSpellCard(string cardId);
    bool IsHeroCard(string cardId);
    void MarkCardSeen(CardVo card);
    /// These two fill the same list at each call.
    List<CardVo> GetHeroCards();
    List<CardVo> GetSpellCards();
    ICard GetCardInfo(string cardId);
    /// Cards that are only lent, for one level. They have ids of their own and are never stored.
    void AddCardToFakeCache(uint id, CardVo card);
    /// One for each card that the player does not own.
    List<CardVo> LockedCards { get; }
    uint GenerateFakeVoId();
    void RemoveCardsFromCash(uint id);
    bool HasCard(string cardId);
    /// Brings the decks of an older record up to date.
    void EnsureSavedDeckCompatibility(GameDataVo gameData);
    void SaveDecks();
    SquadCard? GetMostUpgradedSquadCardByRarity(CardRarity rarity);
    string GetDeckAnalyticsJson();
    /// For testers: costs nothing.
    void ForceUpgradeCard(uint id);
    bool HasCardInFakeCash(string cardId);
    CardVo? GetFromFakeCash(string cardId);
    int DeckCardCount(DeckType type);
    /// Some may still lack the money.
    List<CardVo> GetAllCardsWithEnoughShardsForUpgrade();
}
