namespace Brakkel.Meta;

/// <summary>This part of the class handles the cards of heroes that are lent for a single level.</summary>
public sealed partial class CardsDataService
{
    const int MaxFakeHeroes = 200;
    const uint FirstFakeHeroId = unchecked((uint)(-MaxFakeHeroes - 1));

    readonly Dictionary<uint, CardVo> fakeCache = [];
    uint currentFakeHeroId = FirstFakeHeroId;

    public void AddCardToFakeCache(uint id, CardVo card) => fakeCache[id] = card;
    public uint GenerateFakeVoId() => ++currentFakeHeroId;
    public void RemoveCardsFromCash(uint id) => fakeCache.Remove(id);
    public CardVo? GetFromFakeCash(string cardId) => fakeCache.Values.FirstOrDefault(c => c.CardId == cardId);
    public bool HasCardInFakeCash(string cardId) => GetFromFakeCash(cardId) is not null;
}
