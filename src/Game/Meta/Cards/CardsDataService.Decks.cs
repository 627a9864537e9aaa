using Brakkel.Composition;
using Newtonsoft.Json;

namespace Brakkel.Meta;

public sealed partial class CardsDataService
{
    public const int FirstFreeSlot = -1;
    public const int NoFreeSlots = -2;

    public List<CardsVo.DeckSlotVo> GetDeck(DeckType type) => type == DeckType.Heroes ? cardsVo.HeroDeckSlots : cardsVo.SpellDeckSlots;
    public Dictionary<int, uint> DeckAsDictionary(DeckType type) => GetDeck(type).ToDictionary(s => s.Index, s => s.CardId);
    public int DeckCardCount(DeckType type) => type == DeckType.Heroes ? DataHub.Instance.Squads.DeckSlotsCount : DataHub.Instance.Spell.DeckSlotsCount;

    public void SetDeckCard(int slot, uint cardId, DeckType type, bool save)
    {
        if (type == DeckType.None)
            return;
        GetDeck(type).Put(slot, cardId);
        DeckChanged(save);
    }

    public void RemoveDeckCard(int slot, DeckType type, bool save)
    {
        var deck = GetDeck(type);
        if (deck.Find(s => s.Index == slot) is { } taken)
            deck.Remove(taken);
        DeckChanged(save);
    }

    void DeckChanged(bool save)
    {
        UpdateCache();
        if (save)
            Save();
    }

    public void SaveDecks() => Save();
    public void EnsureSavedDeckCompatibility(GameDataVo gameData) => Decks.BringUpToDate(gameData.CardsVo!, IsSpellCard);
    public string GetDeckAnalyticsJson() => JsonConvert.SerializeObject(cardsVo.HeroDeckSlots.Select(s => GetCardVo(s.CardId)?.CardId).OfType<string>());
}
