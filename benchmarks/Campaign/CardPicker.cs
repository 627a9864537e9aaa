using Brakkel.Composition;
using Brakkel.Core;
using Brakkel.Meta;
using Brakkel.Tests;
using Brakkel.UI;
using R3;

namespace Brakkel.Benchmarks;

/// Chooses in the player's place: a deck of any heroes and spells, and then any of the cards that the game would offer, at once.
sealed class CardPicker
{
    const int Places = 3;

    readonly CardDraw draw;

    /// The kinds of card, in the order in which they were picked.
    public List<string> Picks { get; } = [];

    /// All cards have this level.
    public CardPicker(int cardLevel)
    {
        var hub = ServicesHub.Instance;
        draw = new(LevelStage.AddSquadBuffs(), DataHub.Instance.HeroesGroup);
        var heroes = Any(DataHub.Instance.Squads.GetCardsInfoAsDictionary().Keys, DataHub.Instance.HeroesGroup.MaxHeroesCardsInDeck);
        var spells = Any(DataHub.Instance.Spell.GetCardsInfoAsDictionary().Keys, DataHub.Instance.Spell.DeckSlotsCount);
        List<CardVo> cards = [.. heroes.Concat(spells).Select((id, i) => new CardVo { Id = (uint)i + 1, CardId = id, Level = cardLevel })];
        hub.HeroesGroupService.SetCardsData(cards, [.. cards.Take(heroes.Count).Select(c => new CardsVo.DeckSlotVo { CardId = c.Id })]);
        hub.EventsService.CardEvents.UpdateCardData(new(cards));
        hub.EventsService.LevelEvents.OnManaLimitReached.Subscribe(_ => Pick(CardPopupType.Spells));
    }

    static List<string> Any(IEnumerable<string> ids, int count)
    {
        List<string> all = [.. ids.Order(StringComparer.Ordinal)];
        all.Shuffle();
        return [.. all.Take(count)];
    }

    public void Pick(CardPopupType type)
    {
        var hub = ServicesHub.Instance;
        hub.HeroesGroupService.CardPopupType = type;
        uint[] offered = [.. draw.GetActiveCards(type, Places).Keys];
        if (offered.Length == 0)
            return;
        uint id = offered.RandomObject();
        Picks.Add(hub.HeroesGroupService.Cards[id].CardId);
        hub.EventsService.LevelEvents.CardPicked(id);
    }
}
