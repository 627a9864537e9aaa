using Brakkel.Battle.Characters;
using Brakkel.Battle.Enemies;
using Brakkel.Composition;
using Brakkel.Meta;
using Brakkel.Tests.Battle.Effects;
using Brakkel.UI;
using NSubstitute;

namespace Brakkel.Tests.UI.CardSelect;

/// <summary>Tests which cards are offered while one squad is on the field.</summary>
public class CardDrawTests : EffectsTest
{
    const int Places = 3;

    readonly IEnemyService enemies = Substitute.For<IEnemyService>();
    HeroesGroupData rules = new();

    /// <summary>Gives the player exactly these cards, and puts all of them into the deck.</summary>
    void Own(params string[] cards)
    {
        List<CardVo> owned = [.. cards.Select((card, i) => new CardVo { Id = (uint)i + 100, CardId = card })];
        BattleStage.Hub.HeroesGroupService.SetCardsData(owned, [.. owned.Where(c => DataHub.Instance.Squads.IsSquad(c.CardId)).Select(c => new CardsVo.DeckSlotVo { CardId = c.Id })]);
        BattleStage.Hub.EventsService.CardEvents.UpdateCardData(new(owned));
    }

    string[] Draw(CardPopupType type, int places = Places) => [.. new CardDraw(Buffs, BattleStage.Hub.HeroesGroupService, enemies, rules).GetActiveCards(type, places).Values.Select(c => c.Id)];

    /// <summary>Checks the drawn cards, in any order.</summary>
    static void AssertCards(string expected, string[] drawn) => Assert.Equal(expected, string.Join(' ', drawn.Order()));

    [Fact]
    public void HeroesComeFromTheDeckEachOnce()
    {
        Own("Archer", "Heal", "Warrior");
        AssertCards("Archer Warrior", Draw(CardPopupType.Heroes));
        Own("Archer", "Warrior", "Hammer", "Viking");
        Assert.Equal(Places, Draw(CardPopupType.Heroes).Distinct().Count());
        Own("Heal");
        Assert.Empty(Draw(CardPopupType.Heroes));
    }

    [Theory]
    [InlineData(0.5, 1, 0.125)]
    [InlineData(0, 1, 0)]
    [InlineData(0, 4, 0.25)]
    public void HeroesWhoseSquadBuffIsFullComeLessOften(double multiplier, int full, double share)
    {
        const int draws = 4000;
        rules = Filled<HeroesGroupData>($$"""{ "multiplierToReduceProbabilitiesCardAppear": {{multiplier}} }""");
        string[] deck = ["Archer", "Warrior", "Hammer", "Viking"];
        Own(deck);
        for (uint id = 100; id < 100 + full; id++)
            while (!Buffs.IsHeroHasMaxSquadBuff(id))
                Buffs.AddSquadCard(id);
        int drawn = Enumerable.Range(0, draws).Count(_ => Draw(CardPopupType.Heroes, 1)[0] == "Archer");
        Assert.Equal(share, (double)drawn / draws, 0.025);
    }

    [Theory]
    [InlineData("Meteor AttackSpeed", false, 2, false, "AttackSpeed Meteor")]
    [InlineData("Archer Meteor AttackSpeed", true, 2, false, "Archer AttackSpeed Meteor")]
    [InlineData("Archer Meteor AttackSpeed", true, 1, false, "AttackSpeed Meteor")]
    [InlineData("Meteor", false, 2, false, "Meteor")]
    [InlineData("AttackSpeed MoveSpeed", false, 2, false, "AttackSpeed MoveSpeed")]
    [InlineData("Meteor Freeze", false, 2, false, "Freeze Meteor")]
    [InlineData("Archer Meteor Heal AttackSpeed", true, 2, true, "AttackSpeed Heal")]
    [InlineData("Archer Meteor", true, 2, true, "Archer Meteor")]
    [InlineData("", true, 2, false, "")]
    public void SpellsHaveTheirPlaces(string owned, bool showsHero, int maxSquads, bool areEnemiesDead, string expected)
    {
        rules = Filled<HeroesGroupData>($$"""{ "showHeroCardInSpellsPopup": {{(showsHero ? "true" : "false")}}, "maxHeroesCardsInSpells": {{maxSquads}}, "dontCountDeadSquads": true }""");
        enemies.IsFieldEmpty.Returns(areEnemiesDead);
        Own(owned.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        AssertCards(expected, Draw(CardPopupType.Spells));
    }
}
