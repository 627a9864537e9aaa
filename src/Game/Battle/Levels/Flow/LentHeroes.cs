using Brakkel.Battle.Characters;
using Brakkel.Battle.Effects;
using Brakkel.Composition;
using Brakkel.Meta;
using Brakkel.UI;

namespace Brakkel.Battle.Levels;

/// Lends the squad the heroes of a trial mission, one for each room, as cards that last as long as the level.
public sealed class LentHeroes(
    IPlayer player, ICardsDataService cardsDataService, IHeroesGroupService heroesGroup, SquadBuffService squadBuffService, UiViewsIngameCardSelectPresenter ingameCardSelectPresenter)
{
    const uint MaxFakeHeroes = 10;
    /// No card of the player has such a number.
    const uint FirstId = uint.MaxValue - MaxFakeHeroes;

    readonly Dictionary<string, uint> fakeHeroCardIdToId = [];

    /// When a level begins, with its first room.
    public void Reset() => fakeHeroCardIdToId.Clear();

    public void LendFor(int room)
    {
        if (DataHub.Instance.TrialMissionDatas.FindMissionByLocationIndex(player.CurrentLevel, player.CurrentChapter) is not { } mission
            || mission.ForcedCharactersIds.ElementAtOrDefault(room) is not { Length: > 0 } cardId)
            return;
        // Past the last number they begin anew, with the hero who was lent first.
        if (!fakeHeroCardIdToId.TryGetValue(cardId, out uint id))
            fakeHeroCardIdToId[cardId] = id = FirstId + (uint)fakeHeroCardIdToId.Count % (MaxFakeHeroes + 1);
        var card = new CardVo { Id = id, CardId = cardId, Level = 1 };
        heroesGroup.Cards[id] = card;
        cardsDataService.AddCardToFakeCache(id, card);
        squadBuffService.SetFakeHero(id, card);
        ingameCardSelectPresenter.SetForcedFakeHero(id, cardId);
    }
}
