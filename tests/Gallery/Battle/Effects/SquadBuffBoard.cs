using Brakkel.Battle.Effects;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using R3;

namespace Brakkel.Gallery;

/// A button for each hero's card, with the icon of his squad buff and the level that it has reached. Above, what the last pick has brought.
sealed class SquadBuffBoard
{
    const int Columns = 9;
    const float Size = 108, Gap = 11, Top = 1670;

    readonly List<CardVo> cards;
    readonly SquadBuffService buffs;

    public SquadBuffBoard(SquadBuffService buffs)
    {
        this.buffs = buffs;
        cards = [.. DataHub.Instance.Heroes.AllIds.Select(static (hero, i) => new CardVo { Id = (uint)i + 1, CardId = hero })];
        var hub = ServicesHub.Instance;
        hub.HeroesGroupService.SetCardsData(cards, []);
        hub.EventsService.CardEvents.UpdateCardData(new(cards));

        var page = Page.Open("Squad buffs");
        var told = page.Text("", 40, Top - 90, 1000, 70, "button-s");
        hub.EventsService.SquadBuffEvents.OnSquadBuffApplied.Subscribe(b => told.Text = buffs.GetBuffDescription(b.SquadBuffId, b.SquadBuffBase));
        foreach (var card in cards)
            AddButton(page, card);
    }

    void AddButton(Page page, CardVo card)
    {
        int place = (int)card.Id - 1;
        var icon = page.Box(card.CardId, 10 + place % Columns * (Size + Gap), Top + place / Columns * (Size + Gap), Size, Size).SceneObject.AddComponent<Image>();
        icon.Sprite = buffs.GetBuffData(card.CardId)!.BuffsInfo[0].Icon;
        var level = new Page(icon.Transform).Text("", Size - 46, Size - 50, 50, 50, "button-s");
        ServicesHub.Instance.EventsService.LevelEvents.OnCardPicked.Where(id => id == card.Id).Subscribe(id => level.Text = $"{buffs.GetCountSquad(id)}");
        icon.SceneObject.AddComponent<Button>().Clicked.Add(_ => Pick(card.CardId));
    }

    /// As if the player had chosen it between two waves.
    public void Pick(string hero)
    {
        var hub = ServicesHub.Instance;
        hub.EventsService.LevelEvents.CardPicked(cards.Find(c => c.CardId == hero)!.Id);
        hub.HeroesGroupService.ArrangeHeroesOnRoomStart();
    }
}
